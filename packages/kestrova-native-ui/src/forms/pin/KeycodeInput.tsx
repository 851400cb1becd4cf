import { useRef, useState } from 'react';
import {
  Platform,
  StyleSheet,
  Text,
  TextInput,
  View,
  type StyleProp,
  type TextInputInstance,
  type ViewStyle,
} from 'react-native';
import { ENTER } from '../../keyboard';
import { useCompletion } from './useCompletion';

type KeycodeInputProps = {
  'aria-label': string;
  value: string;
  onChange: (code: string) => void;
  /** Runs a moment after the last character, so that this can be seen. */
  onComplete?: (code: string) => void;
  length?: number;
  autoFocus?: boolean;
  numeric?: boolean;
  /** Keeps Latin letters and digits only. */
  alphaNumeric?: boolean;
  uppercase?: boolean;
  tintColor?: string;
  textColor?: string;
  style?: StyleProp<ViewStyle>;
};

/** A code field that shows a dot for each character. */
export function KeycodeInput({
  'aria-label': label,
  value,
  onChange,
  onComplete,
  length = 4,
  autoFocus = true,
  numeric,
  alphaNumeric = true,
  uppercase = true,
  tintColor = '#007AFF',
  textColor = '#000',
  style,
}: KeycodeInputProps) {
  const input = useRef<TextInputInstance>(null);
  const [isFocused, setIsFocused] = useState(false);
  useCompletion({ value, length, delay: 250, onComplete: () => onComplete?.(value) });

  function change(text: string) {
    const cased = uppercase ? text.toUpperCase() : text;
    const code = alphaNumeric ? cased.replace(/[^A-Za-z0-9]/g, '') : cased;
    onChange(code);
    if (code.length === length) input.current?.blur();
  }

  return (
    <View style={[styles.row, style]}>
      {Array.from({ length }, (_, index) => (
        <View key={index} style={styles.place}>
          <Text style={[styles.dot, { color: textColor }]}>{index < value.length && '•'}</Text>
          <View
            style={[
              styles.line,
              isFocused &&
                index === value.length && [styles.nextLine, { backgroundColor: tintColor }],
            ]}
          />
        </View>
      ))}
      <TextInput
        ref={input}
        aria-label={label}
        value={value}
        onChangeText={change}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        maxLength={length}
        autoFocus={autoFocus}
        keyboardType={numeric ? 'numeric' : Platform.OS === 'ios' ? 'ascii-capable' : 'default'}
        autoCapitalize="characters"
        autoCorrect={false}
        spellCheck={false}
        returnKeyType="go"
        submitBehavior="submit"
        {...ENTER}
        disableFullscreenUI
        caretHidden
        style={[StyleSheet.absoluteFill, styles.input]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  place: { width: 32, marginHorizontal: 5 },
  dot: {
    height: 36,
    marginBottom: 8,
    fontSize: 32,
    lineHeight: 36,
    fontWeight: '600',
    textAlign: 'center',
  },
  line: { height: 1, backgroundColor: '#CED5DB' },
  nextLine: { height: 2, marginVertical: -0.5 },
  // Lies over the places, so that a tap on them brings the keyboard back.
  input: { opacity: 0 },
});
