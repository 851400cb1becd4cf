import { useQuery } from '@apollo/client/react';
import { MeasureLayout, MLoadingSpinner, Text, useTheme } from 'kestrova-native-ui';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { fiatPrecision, type FiatCurrency } from '@/api/currency';
import { useFiatCurrency } from '@/api/records/currencies';
import { useRecord } from '@/api/records/records';
import { useTranslate } from '@/services/i18n';
import type { TrendPoint } from '@/widgets/trend/layout';
import { transformTrendData } from '@/widgets/trend/transformTrendData';
import { TrendChart } from '@/widgets/trend/TrendChart';
import { GET_TREND } from '../operations';
import { PRECISION_IN_HOUR } from '../rules';
import { TrendPriceHeader } from './TrendPriceHeader';

type TrendViewProps = {
  currency: string;
  /** The colour that the list gave the last day, so that both say the same. */
  oneDayTrendColor?: string;
};

/** A coin's price over the chosen range; the point under the finger tells its own price. */
export function TrendView(props: TrendViewProps) {
  const fiatCurrency = useFiatCurrency();
  // While the answer for another coin or fiat is awaited, the last one's line would lie.
  return <Trend key={props.currency + fiatCurrency} {...props} fiatCurrency={fiatCurrency} />;
}

type TrendProps = TrendViewProps & { fiatCurrency: FiatCurrency };

function Trend({ currency, fiatCurrency, oneDayTrendColor }: TrendProps) {
  const { palette } = useTheme();
  const { duration } = useRecord('preference');
  const [selected, setSelected] = useState<TrendPoint>();
  const { data, previousData, loading } = useQuery(GET_TREND, {
    variables: {
      currency,
      duration,
      precisionInHour: PRECISION_IN_HOUR[duration],
      fiatCurrency,
    },
    fetchPolicy: 'no-cache',
  });
  const trend = (loading ? (data ?? previousData) : data)?.trendByQuote;
  const points = transformTrendData(trend?.data);
  const isUp = (points.at(-1)?.y ?? 0) > (points[0]?.y ?? 0);
  const own = isUp ? palette.bullColor : palette.bearColor;
  // An address may name any colour.
  const given = [palette.bullColor, palette.bearColor].find((one) => one === oneDayTrendColor);
  const color = (duration === 'DAY' && given) || own;

  return (
    <View style={styles.fill}>
      <TrendPriceHeader currency={currency} fiatCurrency={fiatCurrency} selected={selected} />
      <MeasureLayout>
        {({ width, height }) => (
          <>
            <TrendChart
              data={points}
              width={width}
              height={height}
              precision={fiatPrecision(currency, fiatCurrency)}
              strokeColor={color}
              onIndexChange={setSelected}
            />
            {points.length < 2 && !loading && <NoData />}
            {loading && (
              <View style={StyleSheet.absoluteFill} pointerEvents="none">
                <MLoadingSpinner />
              </View>
            )}
          </>
        )}
      </MeasureLayout>
    </View>
  );
}

function NoData() {
  const t = useTranslate();
  return (
    <View style={styles.noData}>
      <Text tone="quiet">{t('trade:no_data')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  noData: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
