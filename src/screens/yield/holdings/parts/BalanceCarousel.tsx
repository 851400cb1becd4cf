import {
  CryptoIcon,
  MAX_WIDTH,
  readNumber,
  Text,
  useResponsive,
  UNKNOWN,
} from 'kestrova-native-ui';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { HIDDEN_BALANCE } from '@/api/money/hidden';
import { exactText } from '@/api/money/amountText';
import { useRecord } from '@/api/records/records';
import { useTranslate } from '@/services/i18n';
import type { LendingBalances } from '../../operations';
import { Panel } from '../../parts/Panel';

const GAP = 12;

/** What the member holds in yield products, a card for each coin. A third one shows at the edge. */
export function BalanceCarousel({ balances }: { balances: NonNullable<LendingBalances> }) {
  const { isDesktop } = useResponsive();
  const { width } = useWindowDimensions();
  const room = (isDesktop ? MAX_WIDTH : width) - 2 * styles.row.paddingHorizontal;
  const shown = [room, (room - GAP) / 2][balances.length - 1] ?? (room - GAP) / 2.15;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={isDesktop}
      contentContainerStyle={styles.row}
    >
      {balances.map((balance) => (
        <BalanceCard key={balance.currency} {...balance} width={shown} />
      ))}
    </ScrollView>
  );
}

type BalanceCardProps = NonNullable<LendingBalances>[number] & { width: number };

function BalanceCard({ currency, balance, gain, width }: BalanceCardProps) {
  const t = useTranslate();
  const { hideAssets } = useRecord('preference');
  const figures = [
    { label: t('yield:amount'), value: exactText(balance) },
    { label: t('yield:estimate_gain'), value: readNumber(gain)?.toFormat(8) ?? UNKNOWN },
  ];
  return (
    <Panel style={[styles.card, { width }]}>
      <CryptoIcon name={(currency ?? '').toLowerCase()} size="XS" />
      {figures.map(({ label, value }) => (
        <View key={label}>
          <Text tone="strong" bold centred numberOfLines={1} adjustsFontSizeToFit>
            {hideAssets ? HIDDEN_BALANCE : value}
          </Text>
          <Text size="small" centred>
            {label}
          </Text>
        </View>
      ))}
    </Panel>
  );
}

const styles = StyleSheet.create({
  row: { gap: GAP, paddingHorizontal: 16, paddingVertical: 4 },
  card: { alignItems: 'center', gap: 8 },
});
