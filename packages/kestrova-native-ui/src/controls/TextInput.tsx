import { useState, type ReactNode } from 'react';
import {
  StyleSheet,
  TextInput as NativeTextInput,
  View,
  type TextInputProps as NativeTextInputProps,
} from 'react-native';
import { Field } from '../forms/Field';
import type { ValidationPattern } from '../forms/patterns';
import { validate, type Values } from '../forms/validate';
import { ERROR_COLOR } from '../theme/palette';
import type { Size } from '../theme/sizes';
import { ENTER } from '../keyboard';
import { useTheme, useVariant } from '../theme/theme';
import { afterPress } from './afterPress';
import { useComposed } from './useComposed';

export type TextInputProps = Omit<NativeTextInputProps, 'style' | 'onChange'> & {
  label?: string;
  /** Blanks at both ends don't count for the check. */
  trim?: boolean;
  /** What the text has to be, under the name `value`, and what its rules compare it with. */
  pattern?: ValidationPattern;
  patternVariables?: Values;
  /** What is wrong beyond the pattern. */
  errorMessage?: string;
  errorMsgTestID?: string;
  /** Buttons at the right of the text, on its line. */
  buttons?: ReactNode;
  fill?: boolean;
  size?: Size;
  variant?: string;
};

/** Chinese keyboards type wide letters and digits, which no number, no code and no e-mail address has. */
const toPlain = (
  text: string,
  { keyboardType = 'default', autoCapitalize }: NativeTextInputProps,
) =>
  /pad|numeric|email/.test(keyboardType) || autoCapitalize === 'characters'
    ? text.normalize('NFKC')
    : text;

export function TextInput({
  label,
  trim,
  pattern,
  patternVariables,
  errorMessage,
  errorMsgTestID,
  buttons,
  fill,
  size = 'M',
  variant,
  ...given
}: TextInputProps) {
  const { palette, sizes } = useTheme();
  const { props, styles: own, room } = useVariant('TextInput', variant);
  const fontSize = own.input?.fontSize ?? sizes.textFontSize[size];
  const [isFocused, setIsFocused] = useState(false);
  // Nobody is told about a mistake while still typing the first time, nor in a field without any text.
  const [isJudged, setIsJudged] = useState(false);

  const composed = useComposed(given.value);
  const text = given.value ?? '';
  const value = trim ? text.trim() : text;
  const rules = isJudged && text ? pattern : undefined;
  const errors = rules && validate({ ...patternVariables, value }, rules)?.value;
  const error = errorMessage || errors?.at(-1);

  return (
    <Field
      label={label}
      errorMessage={error}
      errorMsgTestID={errorMsgTestID}
      style={[own.root, fill && styles.fill]}
      labelStyle={own.label}
    >
      {(ties) => (
        <View style={styles.line}>
          <NativeTextInput
            placeholderTextColor={palette.placeholderColor}
            {...ties}
            // A placeholder goes away with the first letter; a name stays.
            aria-label={label ?? given.placeholder}
            {...ENTER}
            {...given}
            {...props}
            {...composed}
            onChangeText={(next) => given.onChangeText?.(toPlain(next, given))}
            onFocus={(event) => {
              setIsFocused(true);
              given.onFocus?.(event);
            }}
            onBlur={(event) => {
              setIsFocused(false);
              if (text) afterPress(() => setIsJudged(true));
              given.onBlur?.(event);
            }}
            onSubmitEditing={(event) => {
              if (text) setIsJudged(true);
              given.onSubmitEditing?.(event);
            }}
            style={[
              styles.input,
              {
                color: palette.highlightedTextColor,
                height: sizes.textInputHeight[size],
              },
              own.input,
              { fontSize: fontSize * Math.min(1, room / text.length) },
              isFocused && { borderColor: palette.primaryColor },
              !!error && { borderColor: ERROR_COLOR },
            ]}
          />
          {buttons}
        </View>
      )}
    </Field>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  input: {
    flex: 1,
    // Browsers give a field a width of their own, which a narrow column lacks.
    minWidth: 0,
    paddingVertical: 0,
    paddingHorizontal: 0,
    borderBottomWidth: 1,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
