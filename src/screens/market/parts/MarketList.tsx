import { LoadingCard, Text, useTheme } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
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
  return (
    <View style={{ backgroundColor: palette.secondaryBgColor }}>
      <View style={styles.titleRow}>
        <Text size="heading" aria-level={1}>
          {t('tabs:market')}
        </Text>
        <ActionButtons currencies={currencies} />
      </View>
      <View style={styles.headings}>
        <Text size="tiny" tone="quiet" style={styles.coin}>
          {t('asset:coin')}
        </Text>
        <Text size="tiny" tone="quiet" style={styles.trend}>
          {t('trade:day_period', { period: 1 })}
        </Text>
        <Text size="tiny" tone="quiet" style={styles.price}>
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
      <Text size="tiny" tone="quiet" centred style={styles.footnote}>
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
  headings: {
    flexDirection: 'row',
    alignItems: 'baseline',
    paddingHorizontal: 16,
    paddingTop: 8,
    paddingBottom: 10,
  },
  coin: { flex: 1, marginLeft: 36 },
  trend: { width: 72 },
  price: { width: 100, textAlign: 'right' },
  separator: { height: StyleSheet.hairlineWidth, marginLeft: 16 },
  placeholder: { height: 80, paddingHorizontal: 16 },
  // Leaves room for the banner of an order that awaits its payment.
  footnote: { padding: 16, paddingBottom: 72 },
});
