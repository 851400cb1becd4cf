import { useState } from 'react';
import {
  StyleSheet,
  Text,
  TextInput as NativeTextInput,
  View,
  type TextInputProps as NativeTextInputProps,
} from 'react-native';
import type { ValidationPattern } from '../forms/patterns';
import { validate, type Values } from '../forms/validate';
import type { Size } from '../theme/sizes';
import { useTheme, useVariant } from '../theme/theme';
import { ERROR_COLOR, ErrorHint } from './ErrorHint';

export type TextInputProps = Omit<NativeTextInputProps, 'style'> & {
  label?: string;
  /** Blanks at both ends don't count for the check. */
  trim?: boolean;
  /** What the text has to be, under the name `value`, and what its rules compare it with. */
  pattern?: ValidationPattern;
  patternVariables?: Values;
  fill?: boolean;
  errorMsgTestID?: string;
  size?: Size;
  variant?: string;
};

export function TextInput({
  label,
  trim,
  pattern,
  patternVariables,
  fill,
  errorMsgTestID,
  size = 'M',
  variant,
  ...given
}: TextInputProps) {
  const { palette, sizes } = useTheme();
  const { props, styles: own } = useVariant('TextInput', variant);
  const [isFocused, setIsFocused] = useState(false);
  // Nobody is told about a mistake while still typing the first time.
  const [isJudged, setIsJudged] = useState(false);

  const text = given.value ?? '';
  const value = trim ? text.trim() : text;
  const errors = isJudged && pattern && validate({ ...patternVariables, value }, pattern)?.value;
  const error = errors ? errors.at(-1) : undefined;

  return (
    <View style={[own.root, fill && styles.fill]}>
      {!!label && <Text style={[styles.label, own.label]}>{label}</Text>}
      <NativeTextInput
        aria-label={label}
        aria-invalid={!!error}
        placeholderTextColor={palette.placeholderColor}
        {...given}
        {...props}
        onFocus={(event) => {
          setIsFocused(true);
          given.onFocus?.(event);
        }}
        onBlur={(event) => {
          setIsFocused(false);
          if (text) setIsJudged(true);
          given.onBlur?.(event);
        }}
        style={[
          styles.input,
          {
            color: palette.highlightedTextColor,
            fontSize: sizes.textFontSize[size],
            height: sizes.textInputHeight[size],
          },
          own.input,
          isFocused && { borderColor: palette.primaryColor },
          !!error && { borderColor: ERROR_COLOR },
        ]}
      />
      <ErrorHint testID={errorMsgTestID}>{error}</ErrorHint>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  label: { fontSize: 14 },
  input: {
    paddingVertical: 0,
    paddingHorizontal: 10,
    borderBottomWidth: 1,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
