import {
  StyleSheet,
  Text,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { ErrorHint } from '../controls/ErrorHint';
import { palette } from '../theme/palette';
import { SelectField } from './SelectField';

type SelectorProps = {
  label?: string;
  /** The text of what is chosen. */
  value?: string;
  placeholder?: string;
  disabled?: boolean;
  /** Opens the choice: a screen of its own, mostly. */
  onToggleSelector: () => void;
  errorMessage?: string;
  containerStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  valueStyle?: StyleProp<ViewStyle>;
};

/** A field whose value is chosen elsewhere. */
export const Selector = ({
  label,
  value,
  placeholder,
  disabled,
  onToggleSelector,
  errorMessage,
  containerStyle,
  labelStyle,
  valueStyle,
}: SelectorProps) => (
  <View style={[styles.container, containerStyle]}>
    {!!label && <Text style={[styles.label, labelStyle]}>{label}</Text>}
    <SelectField
      label={label}
      text={value}
      placeholder={placeholder}
      disabled={disabled}
      onPress={onToggleSelector}
      style={valueStyle}
    />
    <ErrorHint>{errorMessage}</ErrorHint>
  </View>
);

const styles = StyleSheet.create({
  container: { marginBottom: 24 },
  label: { fontSize: 14, color: palette.textColor },
});
