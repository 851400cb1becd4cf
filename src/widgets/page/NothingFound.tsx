import { Text } from 'kestrova-native-ui';
import { StyleSheet } from 'react-native';
import { useTranslate } from '@/services/i18n';

/** Stands in place of what a search finds when there is nothing; every list of results gives it to its reader. */
export function NothingFound() {
  const t = useTranslate();
  return (
    <Text centred aria-live="polite" style={styles.words}>
      {t('nothing_found')}
    </Text>
  );
}

const styles = StyleSheet.create({
  words: { paddingVertical: 48, paddingHorizontal: 24 },
});
