import { Text, useTheme } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { FIAT_CURRENCY, fiatPrecision } from '@/api/currency';
import { useFiatCurrency } from '@/api/records/currencies';
import { useStreamPrice } from '@/api/stream/StreamProvider';
import { LinkTo } from '@/widgets/links/LinkTo';
import { numberToPercentageWithSign, useChangeColor } from '@/widgets/market/dailyChange';
import { LivePrice } from '@/widgets/market/LivePrice';
import { MarketCurrencyRow } from './MarketCurrencyRow';

type CurrencyLinkProps = { currency: string; isSelected: boolean };

/** One coin of the wide page's list, which leads to its detail. */
export function CurrencyLink({ currency, isSelected }: CurrencyLinkProps) {
  const { palette } = useTheme();
  return (
    <LinkTo
      routeName="MarketDetail"
      params={{ currency }}
      aria-current={isSelected ? 'page' : undefined}
      style={[
        styles.link,
        { borderColor: palette.divider },
        isSelected && { backgroundColor: palette.primaryBgColor },
      ]}
      hoverStyle={{ backgroundColor: palette.background }}
    >
      <MarketCurrencyRow currency={currency} />
      <MarketPrice currency={currency} />
    </LinkTo>
  );
}

function MarketPrice({ currency }: { currency: string }) {
  const { palette } = useTheme();
  const fiat = useFiatCurrency();
  const { avgPrice, dailyChange } = useStreamPrice(currency, fiat);
  const color = useChangeColor(dailyChange);
  const priceStyle = [styles.price, { color: palette.highlightedTextColor }];
  return (
    <>
      <View style={styles.row}>
        <Text size="small" tone="quiet">
          {FIAT_CURRENCY[fiat].dollarSymbol}{' '}
        </Text>
        <LivePrice value={avgPrice} precision={fiatPrecision(currency, fiat)} style={priceStyle} />
      </View>
      <View style={styles.row}>
        <Text size="small" tone="quiet">
          24h{' '}
        </Text>
        <Text size="small" style={{ color }}>
          {numberToPercentageWithSign(dailyChange)}
        </Text>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  // The sign of the focus lies inside, because the list cuts off what goes beyond it.
  link: { padding: 16, borderBottomWidth: 1, outlineOffset: -2 },
  row: { flexDirection: 'row', alignItems: 'baseline', marginTop: 2 },
  price: { fontSize: 26, fontWeight: '500' },
});
