import {
  StyleSheet,
  Text,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { ErrorHint } from '../controls/ErrorHint';
import { Triangle } from '../controls/Triangle';
import { Touchable } from '../controls/Touchable';
import { palette } from '../theme/palette';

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
    <Touchable
      aria-label={[label, value || placeholder].filter(Boolean).join(', ')}
      disabled={disabled}
      onPress={onToggleSelector}
      style={[styles.field, valueStyle]}
    >
      <Text style={[styles.value, !value && { color: palette.placeholderColor }]}>
        {value || placeholder}
      </Text>
      <Triangle
        direction="down"
        width={8}
        height={6}
        color={disabled ? palette.disable : palette.textColor}
      />
    </Touchable>
    <ErrorHint>{errorMessage}</ErrorHint>
  </View>
);

const styles = StyleSheet.create({
  container: { marginBottom: 24 },
  label: { fontSize: 14, color: palette.textColor },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderColor: palette.borderColor,
  },
  value: { flex: 1, fontSize: 16, color: palette.highlightedTextColor },
});
