import { useRef, useState } from 'react';
import {
  Platform,
  StyleSheet,
  TextInput,
  View,
  type TextInputInstance,
  type TextInputProps,
} from 'react-native';
import { ENTER } from '../keyboard';
import { useResponsive } from '../layout/responsive';
import { IconButton } from './IconButton';
import { useTranslate } from '../setup';
import { useVariant } from '../theme/theme';

type SearchBarProps = Omit<TextInputProps, 'value' | 'style'> & {
  onClear?: () => void;
  variant?: string;
};

/** Holds its text itself. The cross empties it and tells `onClear` only. */
export function SearchBar({
  defaultValue = '',
  onChangeText,
  onClear,
  variant,
  ...given
}: SearchBarProps) {
  const { props, styles: own } = useVariant('SearchBar', variant);
  const { placeholderTextColor, clearIconColor } = props as Record<string, string>;
  const { isDesktop } = useResponsive();
  const translate = useTranslate();
  const input = useRef<TextInputInstance>(null);
  const [text, setText] = useState(defaultValue);

  function change(next: string) {
    onChangeText?.(next);
    setText(next);
  }

  function clear() {
    onClear?.();
    setText('');
    input.current?.focus();
  }

  const isCard = Platform.OS === 'web' && isDesktop;
  return (
    <View style={[styles.row, own.root, isCard && own.inputContainer]}>
      <TextInput
        ref={input}
        role="searchbox"
        aria-label={given.placeholder}
        {...ENTER}
        {...given}
        placeholderTextColor={placeholderTextColor}
        value={text}
        onChangeText={change}
        style={[styles.input, own.input]}
      />
      {!!text && (
        <IconButton
          name="icon-evil-close"
          size={23}
          color={clearIconColor}
          aria-label={translate('common:clear')}
          onPress={clear}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 },
  input: { flex: 1, minHeight: 40, fontSize: 18, outlineStyle: 'solid', outlineWidth: 0 },
});
