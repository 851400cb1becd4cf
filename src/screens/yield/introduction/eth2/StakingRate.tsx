import { Drawing, Text, useResponsive, UNKNOWN } from 'kestrova-native-ui';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useTranslate } from '@/services/i18n';
import { ETHER_DISC, STAKED_COLOR, YIELD_COLOR, yieldChart } from './pictures';
import { Section } from './Section';
import { useStakedEther } from './useStakedEther';

const WIDE = yieldChart(1026, 340);
const NARROW = yieldChart(341, 300);

/** How much ether is staked, and what that means for the yield. */
export function StakingRate() {
  const t = useTranslate();
  const { isDesktop } = useResponsive();
  const { width: room } = useWindowDimensions();
  const total = useStakedEther();
  const chart = isDesktop ? WIDE : NARROW;
  const width = Math.min(chart.view[0], room - 32);
  const legend = [
    { color: STAKED_COLOR, label: t('yield:eth2_staking.staking_rate.info_caption') },
    { color: YIELD_COLOR, label: t('yield:annualized') },
  ];
  return (
    <Section title={t('yield:eth2_staking.staking_rate.headline')}>
      <View style={styles.info}>
        <Drawing art={ETHER_DISC} width={48} height={48} />
        <View style={isDesktop && styles.line}>
          <Text tone="strong">{t('yield:eth2_staking.staking_rate.info_caption')}</Text>
          <Text size="figure" style={styles.total}>
            {total ?? UNKNOWN}
          </Text>
        </View>
      </View>
      <View style={styles.legend}>
        {legend.map(({ color, label }) => (
          <View key={label} style={styles.entry}>
            <View style={[styles.sample, { backgroundColor: color }]} />
            <Text size="small">{label}</Text>
          </View>
        ))}
      </View>
      <View style={styles.chart}>
        <Drawing art={chart} width={width} height={(width * chart.view[1]) / chart.view[0]} />
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({
  info: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    padding: 16,
    borderRadius: 8,
    backgroundColor: '#E4E9FB',
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  total: { color: '#324AAF', fontWeight: 'bold' },
  legend: { flexDirection: 'row', justifyContent: 'center', gap: 24 },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  sample: { width: 16, height: 8, borderRadius: 2 },
  chart: { alignItems: 'center' },
});
