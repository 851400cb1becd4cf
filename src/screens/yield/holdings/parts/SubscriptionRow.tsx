import { CryptoIcon, formatDecimal, formatTime, Text, UNKNOWN } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { HIDDEN_BALANCE } from '@/api/money/hidden';
import { hasFixedGain, rateText } from '@/api/money/lending';
import { useRecord } from '@/api/records/records';
import { useTranslate } from '@/services/i18n';
import { Panel } from '../../parts/Panel';
import { timeText } from '../../rules';
import type { Holding } from '../operations';
import { daysRun, totalsOf } from '../rules';
import { RenewSubscriptions } from './RenewSubscriptions';
import { StepProgressBar } from './StepProgressBar';

type SubscriptionRowProps = {
  holding: Holding;
  /** QOX that the member has staked. */
  staked: string | null | undefined;
};

/** A product that the member holds: how much of it, how far it has come, and what follows. */
export function SubscriptionRow({ holding, staked }: SubscriptionRowProps) {
  const t = useTranslate();
  const { hideAssets } = useRecord('preference');
  const { id, name, currency, days, renewLockingStartAt } = holding;
  const { amount, gain } = totalsOf(holding);
  const figures = [
    { label: t('yield:detail.amount'), value: amount && formatDecimal(amount, 8) },
    hasFixedGain(holding) && { label: t('yield:detail.gain'), value: gain?.toFormat(8) },
  ].filter((figure) => typeof figure === 'object');

  return (
    <Panel style={styles.card}>
      <View style={styles.caption}>
        <CryptoIcon name={(currency ?? '').toLowerCase()} size="XS" />
        <View style={styles.fill}>
          <Text tone="strong" bold>
            {name} ({rateText(holding)})
          </Text>
          <Text size="small">{id}</Text>
        </View>
      </View>
      <View style={[styles.ends, styles.figures]}>
        {figures.map(({ label, value }, index) => (
          <View key={label}>
            <Text tone="strong" bold style={index > 0 && styles.right}>
              {hideAssets ? HIDDEN_BALANCE : (value ?? UNKNOWN)} {currency}
            </Text>
            <Text size="small" style={index > 0 && styles.right}>
              {label}
            </Text>
          </View>
        ))}
      </View>
      <View style={styles.term}>
        <View style={styles.ends}>
          <Text size="small">{timeText(holding.runningAt)}</Text>
          <Text size="small">{timeText(holding.endedAt)}</Text>
        </View>
        <StepProgressBar aria-label={t('yield:duration')} days={days ?? 0} run={daysRun(holding)} />
        <View style={styles.ends}>
          <Text size="small">{t('yield:duration')}</Text>
          <Text size="small" style={styles.right}>
            {t('yield:renewal_locked', {
              time: renewLockingStartAt
                ? formatTime(Number(renewLockingStartAt), 'MM/DD HH:mm:ss')
                : UNKNOWN,
            })}
          </Text>
        </View>
      </View>
      <RenewSubscriptions holding={holding} staked={staked} />
    </Panel>
  );
}

const styles = StyleSheet.create({
  card: { gap: 16, marginHorizontal: 16, marginBottom: 12 },
  caption: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  fill: { flex: 1 },
  ends: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  // Large letters don't fit side by side.
  figures: { flexWrap: 'wrap' },
  right: { flexShrink: 1, textAlign: 'right' },
  term: { gap: 4 },
});
