import { StatusNoRecords, Text } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';

/** Stands in place of a list without entries. */
export const NoRecords = ({ text }: { text: string }) => (
  <View style={styles.block}>
    <StatusNoRecords />
    <Text centred>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  block: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 32 },
});
