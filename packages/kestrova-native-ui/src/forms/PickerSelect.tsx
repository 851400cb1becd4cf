import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { ErrorHint } from '../controls/ErrorHint';
import { Picker, type PickerProps } from './Picker';

type PickerSelectProps<Value extends string | number> = Omit<
  PickerProps<Value>,
  'onValueChange' | 'style' | 'textStyle'
> & {
  onValueChanged: PickerProps<Value>['onValueChange'];
  errorMessage?: string;
  viewContainerStyle?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
};

/** A `Picker` as one field of a form. */
export const PickerSelect = <Value extends string | number>({
  onValueChanged,
  errorMessage,
  viewContainerStyle,
  inputStyle,
  ...picker
}: PickerSelectProps<Value>) => (
  <View style={[viewContainerStyle, picker.disabled && styles.disabled]}>
    <Picker {...picker} onValueChange={onValueChanged} textStyle={inputStyle} />
    <ErrorHint>{errorMessage}</ErrorHint>
  </View>
);

const styles = StyleSheet.create({ disabled: { opacity: 0.4 } });
