import { formatTime, Text, useCountdown, useResponsive } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/services/i18n';

const UNITS = {
  days: (seconds: number) => seconds / 86_400,
  hours: (seconds: number) => (seconds / 3600) % 24,
  mins: (seconds: number) => (seconds / 60) % 60,
  secs: (seconds: number) => seconds % 60,
};

/** How long until a sale begins. */
export function SaleCountdown({ start }: { start: number }) {
  const t = useTranslate();
  const { isDesktop } = useResponsive();
  const { countdown } = useCountdown({ startTime: start, length: 0 });
  return (
    <View style={[styles.card, isDesktop && styles.wide]}>
      <Text tone="light" bold centred style={styles.title}>
        {t('nft_market:launch_on', { time: formatTime(start, 'MM/DD HH:mm') })}
      </Text>
      <View style={styles.cells}>
        {(Object.keys(UNITS) as (keyof typeof UNITS)[]).map((unit) => (
          <View key={unit} style={styles.cell}>
            <Text size="figure" allowFontScaling={false}>
              {String(Math.floor(UNITS[unit](countdown))).padStart(2, '0')}
            </Text>
            <Text size="tiny" allowFontScaling={false}>
              {t(`nft_market:countdown_unit.${unit}`).toUpperCase()}
            </Text>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: 16, borderRadius: 6, overflow: 'hidden', backgroundColor: '#f4f5f9' },
  wide: { width: 343 },
  title: { padding: 8, backgroundColor: '#262626' },
  cells: { flexDirection: 'row', padding: 16 },
  cell: { flex: 1, alignItems: 'center' },
});
