import { Card, IconButton, MAssetDashboard, useResponsive, useTheme } from 'kestrova-native-ui';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FIAT_CURRENCY } from '@/api/currency';
import { HIDDEN_BALANCE, LOADING_PLACEHOLDER } from '@/api/money/hidden';
import type { User } from '@/api/profile';
import { useFiatCurrency } from '@/api/records/currencies';
import { useRecord } from '@/api/records/records';
import { useTranslate } from '@/services/i18n';
import { useSharedPortfolio } from '../portfolio';
import { mayTrade } from '../rules';
import { ColumnHeader } from './ColumnHeader';
import { NetWorth } from './NetWorth';
import { RangeSelector } from './RangeSelector';
import { TotalReturn } from './TotalReturn';

const CHARTS = { pie: 'icon-pie-chart', line: 'icon-line-chart' } as const;

type Chart = keyof typeof CHARTS;

/** In percent. A share below would be a slice that nobody sees, and a label of 0. */
const SMALLEST = 0.1;

type SpotHeaderProps = {
  /** Undefined while nothing is known of them. */
  member: User | undefined;
};

/** Stands above the list: what the holdings are made of, how their worth went, and what they earned. */
export function SpotHeader({ member }: SpotHeaderProps) {
  const hasReturn = mayTrade(member);
  const { palette } = useTheme();
  const { isMobile } = useResponsive();
  const [chart, setChart] = useState<Chart>('pie');
  return (
    <>
      {isMobile && <View style={[styles.strip, { backgroundColor: palette.navigationBarColor }]} />}
      <View style={styles.card}>
        <Card backgroundColor={palette.secondaryBgColor}>
          {hasReturn && (
            <View style={styles.choices}>
              <ChartSelector value={chart} onSelect={setChart} />
              {chart === 'line' && <RangeSelector />}
            </View>
          )}
          {chart === 'pie' ? <Shares /> : <NetWorth />}
          {member ? <TotalReturn hasReturn={hasReturn} /> : <View style={styles.room} />}
        </Card>
      </View>
      <ColumnHeader hasReturn={hasReturn} />
    </>
  );
}

type ChartSelectorProps = { value: Chart; onSelect: (chart: Chart) => void };

function ChartSelector({ value, onSelect }: ChartSelectorProps) {
  const t = useTranslate();
  const { palette } = useTheme();
  const names = { pie: t('asset:asset_distribution'), line: t('asset:asset_trend') };
  return (
    <View role="tablist" style={styles.icons}>
      {(Object.keys(CHARTS) as Chart[]).map((chart) => (
        <IconButton
          key={chart}
          role="tab"
          aria-selected={chart === value}
          aria-label={names[chart]}
          name={CHARTS[chart]}
          size={20}
          color={chart === value ? palette.primaryColor : '#979797'}
          onPress={() => onSelect(chart)}
        />
      ))}
    </View>
  );
}

function Shares() {
  const t = useTranslate();
  const { hideAssets } = useRecord('preference');
  const { precision, dollarSymbol } = FIAT_CURRENCY[useFiatCurrency()];
  const { data } = useSharedPortfolio();
  const total = data?.spotTotalFiatBalance;
  return (
    <View style={styles.chart}>
      <MAssetDashboard
        title={t('asset:spot_balance')}
        total={hideAssets ? HIDDEN_BALANCE : (total ?? LOADING_PLACEHOLDER)}
        precision={precision}
        dollarSymbol={dollarSymbol}
        data={
          data && Number(total) > 0
            ? data.pieData.filter(({ proportion }) => proportion > SMALLEST)
            : []
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // The card lies over the end of the coloured bar.
  strip: { position: 'absolute', top: 0, left: 0, right: 0, height: 70 },
  card: { margin: 16, marginTop: 8 },
  choices: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16, paddingBottom: 0 },
  icons: { flexDirection: 'row', gap: 24 },
  chart: { paddingVertical: 16, paddingHorizontal: 12 },
  // As high as what the member has earned.
  room: { height: 48 },
});
