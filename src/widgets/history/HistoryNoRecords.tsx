import { StatusNoRecords, Text } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/services/i18n';

/** Stands in place of a list of somebody who has done nothing of the kind yet. */
export function HistoryNoRecords() {
  const t = useTranslate();
  return (
    <View style={styles.block}>
      <StatusNoRecords />
      <Text style={styles.words}>{t('history:no_record')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 32 },
  words: { fontSize: 17 },
});
