import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { Text } from '../controls/Text';
import { Touchable, type TouchableProps } from '../controls/Touchable';
import { Triangle } from '../controls/Triangle';
import { palette } from '../theme/palette';

type SelectFieldProps = Omit<TouchableProps, 'children'> & {
  /** What is chosen. */
  text?: string;
  placeholder?: string;
  textStyle?: StyleProp<TextStyle>;
};

/** The line of a form that shows a choice; a press leads to the others. */
export const SelectField = ({
  text,
  placeholder,
  'aria-label': label = placeholder,
  style,
  textStyle,
  ...props
}: SelectFieldProps) => (
  <Touchable
    {...props}
    aria-label={[label, text].filter(Boolean).join(', ')}
    style={[styles.field, style]}
  >
    <Text
      numberOfLines={1}
      style={[styles.text, !text && { color: palette.placeholderColor }, textStyle]}
    >
      {text || placeholder}
    </Text>
    <Triangle
      direction="down"
      width={8}
      height={6}
      color={props.disabled ? palette.disable : palette.textColor}
    />
  </Touchable>
);

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 40,
    borderBottomWidth: 1,
    borderColor: palette.borderColor,
  },
  text: { flex: 1, fontSize: 16, color: palette.highlightedTextColor },
});
