import { Text } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/services/i18n';
import { Warnings, type Warning } from '@/widgets/page/Warnings';

export function Notes({ items }: { items: readonly Warning[] }) {
  const t = useTranslate();
  return (
    <View style={styles.notes}>
      <Text size="heading" tone="accent">
        {t('asset:receive_desc_title')}
      </Text>
      <Warnings items={items} />
    </View>
  );
}

const styles = StyleSheet.create({ notes: { gap: 12, paddingHorizontal: 16 } });
