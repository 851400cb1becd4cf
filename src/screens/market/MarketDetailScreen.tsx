import { useNavigation } from '@react-navigation/native';
import { HeaderButtons, HeaderIcon, MLoadingSpinner, useTheme } from 'kestrova-native-ui';
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAvailableCurrencies } from '@/api/records/currencies';
import { useTranslate } from '@/services/i18n';
import type { ScreenProps } from '@/services/routes';
import { useCurrencyName } from '@/widgets/market/useCurrencyName';
import { NothingFound } from '@/widgets/page/NothingFound';
import { BuySellButtons } from './parts/BuySellButtons';
import { openPriceAlert } from './parts/openPriceAlert';
import { RangeSelector } from './parts/RangeSelector';
import { TrendView } from './parts/TrendView';

/** One coin: its live prices, their history, and the way to buy and to sell it. */
export function MarketDetailScreen({ route }: ScreenProps<'MarketDetail'>) {
  const { currency, oneDayTrendColor } = route.params;
  const t = useTranslate();
  const { palette } = useTheme();
  const navigation = useNavigation();
  const { data: available, loading } = useAvailableCurrencies();
  const name = useCurrencyName(currency);
  // An address, or an old notification, may name a coin that isn't on offer.
  const isOffered = available.includes(currency);

  useLayoutEffect(() => {
    // Whatever words a link holds would stand there as ours.
    if (!isOffered) return navigation.setOptions({ title: '' });
    navigation.setOptions({
      title: name ? `${name} (${currency})` : currency,
      headerRight: () => (
        <HeaderButtons>
          <HeaderIcon
            name="icon-add-notification"
            aria-label={t('price_alert:create')}
            onPress={() => void openPriceAlert(currency)}
          />
        </HeaderButtons>
      ),
    });
  }, [navigation, t, name, currency, isOffered]);

  if (!isOffered) return loading ? <MLoadingSpinner /> : <NothingFound />;
  return (
    <View style={[styles.screen, { backgroundColor: palette.secondaryBgColor }]}>
      <TrendView currency={currency} oneDayTrendColor={oneDayTrendColor} />
      <View style={styles.actions}>
        <RangeSelector />
        <BuySellButtons currency={currency} textStyle={styles.button} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, paddingBottom: 16 },
  actions: { gap: 16, paddingHorizontal: 16, paddingTop: 8 },
  button: { fontSize: 18 },
});
