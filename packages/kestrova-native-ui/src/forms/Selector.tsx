import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { Field } from './Field';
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
  <Field label={label} errorMessage={errorMessage} style={containerStyle} labelStyle={labelStyle}>
    {({ 'aria-invalid': _isInvalid, ...ties }) => (
      <SelectField
        {...ties}
        text={value}
        placeholder={placeholder}
        disabled={disabled}
        onPress={onToggleSelector}
        style={valueStyle}
      />
    )}
  </Field>
);
