import { CryptoIcon, Text, useTheme } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { FIAT_CURRENCY, fiatPrecision } from '@/api/currency';
import { useFiatCurrency } from '@/api/records/currencies';
import { useStreamPrice } from '@/api/stream/StreamProvider';
import { LinkTo } from '@/widgets/links/LinkTo';
import { numberToPercentageWithSign, useChangeColor } from '@/widgets/market/dailyChange';
import { LivePrice } from '@/widgets/market/LivePrice';
import { useCurrencyName } from '@/widgets/market/useCurrencyName';

/** One coin on the front page. */
export function PriceTile({ currency }: { currency: string }) {
  const { palette } = useTheme();
  const fiat = useFiatCurrency();
  const { avgPrice, dailyChange } = useStreamPrice(currency, fiat);
  const color = useChangeColor(dailyChange);
  return (
    <LinkTo
      routeName="MarketTab"
      params={{ screen: 'MarketDetail', params: { currency } }}
      style={[styles.tile, { borderColor: palette.divider }]}
      hoverStyle={{ backgroundColor: palette.primaryBgColor }}
    >
      <CryptoIcon name={currency.toLowerCase()} size="S" />
      <View style={styles.names}>
        <Text tone="strong" bold>
          {currency}
        </Text>
        <Text size="tiny" tone="quiet" numberOfLines={1}>
          {useCurrencyName(currency)}
        </Text>
      </View>
      <View style={styles.prices}>
        <View style={styles.price}>
          <Text size="tiny" tone="quiet">
            {FIAT_CURRENCY[fiat].dollarSymbol}{' '}
          </Text>
          <LivePrice
            value={avgPrice}
            precision={fiatPrecision(currency, fiat)}
            style={[styles.number, { color: palette.highlightedTextColor }]}
          />
        </View>
        <Text size="tiny" style={{ color }}>
          {numberToPercentageWithSign(dailyChange)}
        </Text>
      </View>
    </LinkTo>
  );
}

const styles = StyleSheet.create({
  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 68,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 8,
  },
  names: { flex: 1, marginLeft: 12 },
  prices: { alignItems: 'flex-end' },
  price: { flexDirection: 'row', alignItems: 'baseline' },
  number: { fontSize: 16, fontWeight: '500' },
});
