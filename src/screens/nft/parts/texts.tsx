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

/** Descriptions mark the end of a line by a backslash and an n. */
const replaceBreakLineSymbols = (description: string) => description.replaceAll('\\n', '\n');

type DescriptionProps = { title?: string; text: string | null | undefined };

/** What somebody has written, if anything. */
export function Description({ title, text }: DescriptionProps) {
  if (!text) return null;
  const lines = <Text>{replaceBreakLineSymbols(text)}</Text>;
  return title ? <Section title={title}>{lines}</Section> : lines;
}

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
