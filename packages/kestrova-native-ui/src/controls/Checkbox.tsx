import { useId, type ReactNode } from 'react';
import { Platform, StyleSheet, Text, View } from 'react-native';
import { SvgIcon } from '../icons/SvgIcon';
import { Touchable } from './Touchable';
import { useVariant } from '../theme/theme';

type CheckboxProps = {
  value: boolean;
  /** Gets the new state. Without it the box only shows the state. */
  onSelect?: (isTicked: boolean) => void;
  /** An element keeps its own styles, taps and links, but on phones only a text names the box for screen readers. */
  label?: ReactNode;
  /** Stands in place of the label, which still names the box. */
  labelTextComponent?: ReactNode;
  variant?: string;
};

export function Checkbox({ value, onSelect, label, labelTextComponent, variant }: CheckboxProps) {
  const { props, styles: own } = useVariant('Checkbox', variant);
  const { tickColor, tintColor } = props as Record<string, string>;
  const labelId = useId();
  const name = typeof label === 'string' ? label : undefined;
  const toggle = onSelect && (() => onSelect(!value));
  return (
    <View style={styles.row}>
      <Touchable
        role="checkbox"
        aria-checked={value}
        aria-label={name}
        aria-labelledby={label || labelTextComponent ? labelId : undefined}
        onPress={toggle}
        style={styles.touch}
      >
        <View style={[styles.box, own.checkbox, value && { backgroundColor: tintColor }]}>
          {value && <SvgIcon name="ion-ios-checkmark" size={16} color={tickColor} />}
        </View>
      </Touchable>
      <View
        id={labelId}
        // On phones the screen reader has read it with the box, and would call it a link.
        aria-hidden={Platform.OS !== 'web' && !!name && !labelTextComponent}
        style={styles.label}
      >
        {labelTextComponent ??
          (name ? (
            <Text onPress={toggle} style={own.label}>
              {name}
            </Text>
          ) : (
            label
          ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // The box belongs to the first line, however long the text is.
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  touch: { margin: -10, marginTop: -9, padding: 10 },
  box: { width: 18, height: 18, borderRadius: 3, alignItems: 'center', justifyContent: 'center' },
  label: { flexShrink: 1, minHeight: 20, justifyContent: 'center', marginLeft: 10 },
});
