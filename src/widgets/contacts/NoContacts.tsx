import { QoxButton, Text } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/services/i18n';
import { NobodyPicture } from './pictures';

type NoContactsProps = { isSearch?: boolean; onAdd: () => void };

/** Stands in place of contacts where there are none, or none that were searched for. */
export function NoContacts({ isSearch = false, onAdd }: NoContactsProps) {
  const t = useTranslate();
  return (
    <View style={styles.page}>
      <NobodyPicture />
      <Text centred aria-live="polite">
        {t(isSearch ? 'contact:search_result_empty' : 'contact:add_contact_empty')}
      </Text>
      <QoxButton title={t('add')} style={styles.button} onPress={onAdd} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: 24, paddingVertical: 64, paddingHorizontal: 48 },
  button: { width: '100%', maxWidth: 240 },
});
