import { Text } from 'kestrova-native-ui';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Lets a long name go on in the next line before a capital. */
const breakable = (name: string) => name.replace(/(?<=[a-z])(?=[A-Z])/g, '\u200b');

/** Small things side by side, each over its name. */
export const Named = ({ things }: { things: Record<string, ReactNode> }) => (
  <View style={styles.grid}>
    {Object.entries(things).map(([name, thing]) => (
      <View key={name} style={styles.cell}>
        <View style={styles.thing}>{thing}</View>
        <Text tone="quiet" centred style={styles.name}>
          {breakable(name)}
        </Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 16 },
  cell: { minWidth: '25%', alignItems: 'center', gap: 6 },
  thing: { flexGrow: 1, justifyContent: 'center' },
  name: { maxWidth: 80, fontSize: 10 },
});
