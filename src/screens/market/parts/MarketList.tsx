import { LoadingCard, useTheme } from 'kestrova-native-ui';
import { StyleSheet, Text, View } from 'react-native';
import { FIAT_CURRENCY } from '@/api/currency';
import { useFiatCurrency } from '@/api/records/currencies';
import { useTranslate } from '@/services/i18n';
import { useOrderedCurrencies } from '@/widgets/market/useOrderedCurrencies';
import { ActionButtons } from './ActionButtons';
import { MarketRows } from './MarketRows';

const PLACEHOLDERS = 5;

export function MarketList() {
  const t = useTranslate();
  const { palette } = useTheme();
  const fiatCurrency = useFiatCurrency();
  const currencies = useOrderedCurrencies();

  const separator = (
    <View style={[styles.separator, { backgroundColor: palette.separatorColor }]} />
  );
  const heading = [styles.heading, { color: palette.tipTextColor }];
  return (
    <View style={{ backgroundColor: palette.secondaryBgColor }}>
      <View style={styles.titleRow}>
        <Text role="heading" style={[styles.title, { color: palette.highlightedTextColor }]}>
          {t('tabs:market')}
        </Text>
        <ActionButtons currencies={currencies} />
      </View>
      <View style={styles.headings}>
        <Text style={[heading, styles.coin]}>{t('asset:coin')}</Text>
        <Text style={[heading, styles.trend]}>{t('trade:day_period', { period: 1 })}</Text>
        <Text style={[heading, styles.price]}>
          {FIAT_CURRENCY[fiatCurrency].dollarSymbol} / 24H
        </Text>
      </View>
      {separator}
      {currencies.length === 0 &&
        Array.from({ length: PLACEHOLDERS }, (_, index) => (
          <View key={index} style={styles.placeholder}>
            <LoadingCard isMini />
          </View>
        ))}
      {currencies.length > 0 && <MarketRows currencies={currencies} separator={separator} />}
      <Text style={[styles.footnote, { color: palette.tipTextColor }]}>
        {t('trade:market_price_footnote')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: 16,
    paddingRight: 8,
    paddingTop: 12,
  },
  title: { fontSize: 18, fontWeight: '500' },
  headings: {
    flexDirection: 'row',
    alignItems: 'baseline',
    paddingHorizontal: 16,
    paddingTop: 8,
    paddingBottom: 10,
  },
  heading: { fontSize: 12 },
  coin: { flex: 1, marginLeft: 36 },
  trend: { width: 72 },
  price: { width: 100, textAlign: 'right' },
  separator: { height: StyleSheet.hairlineWidth, marginLeft: 16 },
  placeholder: { height: 80, paddingHorizontal: 16 },
  // Leaves room for the banner of an order that awaits its payment.
  footnote: { padding: 16, paddingBottom: 72, fontSize: 12, lineHeight: 18, textAlign: 'center' },
});
