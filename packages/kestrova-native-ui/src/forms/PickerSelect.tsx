import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Field } from './Field';
import { Picker, type PickerProps } from './Picker';

type PickerSelectProps<Value extends string | number> = Omit<
  PickerProps<Value>,
  'onValueChange' | 'style' | 'textStyle'
> & {
  onValueChanged: PickerProps<Value>['onValueChange'];
  label?: string;
  errorMessage?: string;
  viewContainerStyle?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
};

/** A `Picker` as one field of a form. */
export const PickerSelect = <Value extends string | number>({
  onValueChanged,
  label,
  errorMessage,
  viewContainerStyle,
  inputStyle,
  ...picker
}: PickerSelectProps<Value>) => (
  <Field
    label={label}
    errorMessage={errorMessage}
    style={[viewContainerStyle, picker.disabled && styles.disabled]}
  >
    {(ties) => (
      <Picker {...ties} {...picker} onValueChange={onValueChanged} textStyle={inputStyle} />
    )}
  </Field>
);

const styles = StyleSheet.create({ disabled: { opacity: 0.4 } });
