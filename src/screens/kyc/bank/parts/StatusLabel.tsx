import { Text } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { hasText, useTranslate } from '@/services/i18n';

const RED = { color: '#ee5457', backgroundColor: 'rgba(238, 84, 87, 0.1)' };
const AMBER = { color: '#f5a623', backgroundColor: 'rgba(246, 187, 0, 0.1)' };

const COLORS: Record<string, typeof RED> = {
  UNVERIFIED: RED,
  REJECTED: RED,
  DISABLED: RED,
  VERIFIED: { color: '#00b976', backgroundColor: 'rgba(0, 185, 118, 0.1)' },
};

/** How the USD account stands. */
export function StatusLabel({ status }: { status: string }) {
  const t = useTranslate();
  const { color, backgroundColor } = COLORS[status] ?? AMBER;
  const key = `payment_methods:status.${status}`;
  return (
    <View style={[styles.label, { backgroundColor }]}>
      <Text size="small" bold allowFontScaling={false} style={{ color }}>
        {hasText(key) ? t(key) : status}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ label: { paddingHorizontal: 6, borderRadius: 2 } });
