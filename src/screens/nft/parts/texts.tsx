import { Text } from 'kestrova-native-ui';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** A heading over what it is about. */
export const Section = ({ title, children }: { title: string; children?: ReactNode }) => (
  <View style={styles.section}>
    <Text size="heading">{title}</Text>
    {children}
  </View>
);

type FactProps = { label: string; value: string };

export const Fact = ({ label, value }: FactProps) => (
  <View style={styles.fact}>
    <Text style={styles.label}>{label}</Text>
    <Text tone="strong" selectable style={styles.value}>
      {value}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  section: { gap: 8, marginTop: 28 },
  fact: { flexDirection: 'row', gap: 16, justifyContent: 'space-between' },
  label: { flexShrink: 0 },
  value: { flexShrink: 1, minWidth: 0, textAlign: 'right' },
});
