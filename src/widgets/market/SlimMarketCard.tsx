import { CryptoIcon, Text, useTheme } from 'kestrova-native-ui';
import { Pressable, StyleSheet, View } from 'react-native';
import { fiatPrecision, type FiatCurrency } from '@/api/currency';
import { useStreamPrice } from '@/api/stream/StreamProvider';
import { NavigationService } from '@/services/navigation';
import type { TrendPoint } from '../trend/layout';
import { TrendChart } from '../trend/TrendChart';
import { numberToPercentageWithSign, useChangeColor } from './dailyChange';
import { LivePrice } from './LivePrice';
import { useCurrencyName } from './useCurrencyName';

const SPARKLINE = { top: 1, right: 0, bottom: 1, left: 0 };

type SlimMarketCardProps = {
  baseCurrency: string;
  fiatCurrency: FiatCurrency;
  /** The prices of the last day. */
  data?: TrendPoint[];
};

/** One market of a list: its coin, its last day and its live price. */
export function SlimMarketCard({ baseCurrency, fiatCurrency, data = [] }: SlimMarketCardProps) {
  const { palette } = useTheme();
  const { avgPrice, dailyChange } = useStreamPrice(baseCurrency, fiatCurrency);
  const color = useChangeColor(dailyChange);
  const priceStyle = [styles.price, { color: palette.highlightedTextColor }];
  return (
    <Pressable
      role="link"
      style={({ pressed }) => [styles.row, pressed && { backgroundColor: palette.primaryBgColor }]}
      onPress={() =>
        NavigationService.navigate('MarketTab', {
          screen: 'MarketDetail',
          params: { currency: baseCurrency, oneDayTrendColor: color },
        })
      }
    >
      <CryptoIcon name={baseCurrency.toLowerCase()} size="XS" />
      <View style={styles.names}>
        <Text tone="strong" bold allowFontScaling={false}>
          {baseCurrency}
        </Text>
        <Text size="tiny" tone="quiet" numberOfLines={2}>
          {useCurrencyName(baseCurrency)}
        </Text>
      </View>
      <View style={styles.trend}>
        <TrendChart
          data={data}
          width={56}
          height={30}
          margin={SPARKLINE}
          strokeWidth={1.5}
          strokeColor={color}
          minMaxPoint={false}
          showTimeAxis={false}
          fillArea={false}
        />
      </View>
      <View style={styles.prices}>
        <LivePrice
          value={avgPrice}
          precision={fiatPrecision(baseCurrency, fiatCurrency)}
          style={priceStyle}
        />
        <Text size="small" style={{ color }}>
          {numberToPercentageWithSign(dailyChange)}
        </Text>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 80,
    paddingHorizontal: 16,
    outlineOffset: -2,
  },
  names: { flex: 1, marginLeft: 12 },
  trend: { width: 72 },
  prices: { width: 100, alignItems: 'flex-end' },
  price: { fontSize: 17, fontWeight: '500' },
});
