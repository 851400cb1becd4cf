import { formatTime, MeasureLayout, MLoadingSpinner, Text, useTheme } from 'kestrova-native-ui';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FIAT_CURRENCY } from '@/api/currency';
import { useFiatCurrency } from '@/api/records/currencies';
import { useRecord } from '@/api/records/records';
import { useStreamPrice } from '@/api/stream/StreamProvider';
import { useTranslate } from '@/services/i18n';
import { Loaded } from '@/widgets/page/Loaded';
import type { TrendPoint } from '@/widgets/trend/layout';
import { transformTrendData } from '@/widgets/trend/transformTrendData';
import { TrendChart } from '@/widgets/trend/TrendChart';
import { useNetWorth } from '../operations';
import { useSharedPortfolio } from '../portfolio';
import { useAmounts } from './useAmounts';

/** What everything was worth over the chosen range, up to now; the point under the finger tells its own figure. */
export function NetWorth() {
  const t = useTranslate();
  const { palette } = useTheme();
  const { amount } = useAmounts();
  const { navDuration } = useRecord('preference');
  const fiat = useFiatCurrency();
  const { precision, dollarSymbol } = FIAT_CURRENCY[fiat];
  const { avgPrice: usdInTwd } = useStreamPrice('USD', 'TWD');
  const trend = useNetWorth('TrendView', { duration: navDuration });
  const now = useSharedPortfolio().data?.spotTotalFiatBalance;
  const [openedAt] = useState(() => new Date());
  const [selected, setSelected] = useState<TrendPoint>();

  const past = transformTrendData(trend.data);
  const isEmpty = Boolean(trend.data) && past.length === 0;
  const worth = selected ? String(selected.y) : isEmpty ? undefined : now;
  const rate = fiat === 'TWD' ? 1 : Number(usdInTwd);
  const points = [
    ...past.map(({ x, y }) => ({ x, y: y / rate })),
    ...(now === undefined ? [] : [{ x: openedAt, y: Number(now) }]),
  ];
  return (
    <View style={styles.block}>
      <Text size="small" centred>
        {t('asset:spot_balance')} ({dollarSymbol})
      </Text>
      <Text size="figure" centred>
        {amount(worth, { decimals: precision, isExact: true })}
      </Text>
      <Text size="small" centred style={styles.date}>
        {selected && formatTime(selected.x.getTime(), 'YYYY-MM-DD')}
      </Text>
      <Loaded query={trend}>
        {() =>
          isEmpty ? (
            <Text centred style={styles.empty}>
              {t('roi:empty_nav')}
            </Text>
          ) : Number.isNaN(rate) ? (
            <MLoadingSpinner />
          ) : (
            <MeasureLayout>
              {({ width, height }) => (
                <TrendChart
                  data={points}
                  width={width}
                  height={height}
                  precision={precision}
                  strokeColor={palette.successColor}
                  strokeWidth={3}
                  minMaxPoint={false}
                  fillArea={false}
                  dividerColor="white"
                  onIndexChange={setSelected}
                />
              )}
            </MeasureLayout>
          )
        }
      </Loaded>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { height: 300, paddingTop: 16 },
  date: { height: 20 },
  empty: { padding: 32 },
});
