import { useTheme } from 'kestrova-native-ui';
import { StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/services/i18n';

/** Marks a transfer between members, which costs nothing. */
export function FreeTransfer({ hEnd = false }: { hEnd?: boolean }) {
  const t = useTranslate();
  const { palette } = useTheme();
  const text = [styles.text, { color: palette.successColor }];
  return (
    <View style={[styles.row, hEnd && styles.atEnd]}>
      <View style={styles.pill}>
        <Text style={text}>{t('contact:free')}</Text>
      </View>
      <Text style={text}>{t('contact:free_transfer')}</Text>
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
  text: { fontSize: 13, fontWeight: '500' },
});
