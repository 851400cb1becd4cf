import type { ReactNode } from 'react';
import {
  StyleSheet,
  Text,
  View,
  type ColorValue,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

type CardProps = { backgroundColor?: ColorValue; children?: ReactNode };

export const Card = ({ backgroundColor, children }: CardProps) => (
  <View style={[styles.card, { backgroundColor }]}>{children}</View>
);

/** A card whose shadow lies evenly around it. */
export const Receipt = ({
  backgroundColor,
  style,
  children,
}: CardProps & { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.receipt, { backgroundColor }, style]}>{children}</View>
);

export const Label = ({ color, children }: { color: ColorValue; children: string }) => (
  <View style={[styles.label, { backgroundColor: color }]}>
    <Text style={styles.labelText}>{children.toUpperCase()}</Text>
  </View>
);

export const Line = ({ color }: { color: ColorValue }) => (
  <View style={[styles.line, { backgroundColor: color }]} />
);

const styles = StyleSheet.create({
  card: { borderRadius: 4, boxShadow: '0 1px 2px rgba(192, 192, 192, 0.4)' },
  receipt: { borderRadius: 4, boxShadow: '0 0 2px rgba(192, 192, 192, 0.4)' },
  label: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 4,
  },
  labelText: { color: 'white', fontSize: 13, fontWeight: 'bold' },
  line: { flex: 1, height: StyleSheet.hairlineWidth, opacity: 0.3 },
});
