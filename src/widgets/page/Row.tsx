import { Text } from 'kestrova-native-ui';
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

type RowProps = {
  label: string;
  labelStyle?: StyleProp<TextStyle>;
  value?: string;
  valueStyle?: StyleProp<TextStyle>;
  /** Stands before the value. */
  renderValue?: () => ReactNode;
  paddingTop?: number;
  paddingBottom?: number;
};

/** A label and a value that can be selected and copied. */
export function Row({
  label,
  labelStyle,
  value,
  valueStyle,
  renderValue,
  paddingTop = 6,
  paddingBottom = 6,
}: RowProps) {
  return (
    <View style={[styles.row, { paddingTop, paddingBottom }]}>
      <Text style={[styles.label, labelStyle]}>{label}</Text>
      <View style={styles.fill}>
        {renderValue?.()}
        {!!value && (
          <Text selectable bold tone="strong" style={[styles.value, valueStyle]}>
            {value}
          </Text>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  label: { marginRight: 16 },
  fill: { flex: 1 },
  value: { textAlign: 'right' },
});
