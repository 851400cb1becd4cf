import { Text } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/services/i18n';

/** Marks a transfer between members, which costs nothing. */
export function FreeTransfer({ hEnd = false }: { hEnd?: boolean }) {
  const t = useTranslate();
  return (
    <View style={[styles.row, hEnd && styles.atEnd]}>
      <View style={styles.pill}>
        <Text size="small" tone="success" bold>
          {t('contact:free')}
        </Text>
      </View>
      <Text size="small" tone="success" bold>
        {t('contact:free_transfer')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  atEnd: { justifyContent: 'flex-end' },
  pill: {
    paddingVertical: 2,
    paddingHorizontal: 6,
    borderRadius: 4,
    backgroundColor: 'rgba(0, 185, 118, 0.08)',
  },
});
