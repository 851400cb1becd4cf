import { useIsFocused } from '@react-navigation/native';
import { BigNumber } from 'kestrova-native-ui';
import { useEffect } from 'react';
import { fiatPrecision, type FiatCurrency } from '@/api/currency';
import { useTranslate } from '@/services/i18n';
import { useCurrencyName } from '@/widgets/market/useCurrencyName';

/** Keeps the price in the page's title, to be seen from other tabs. */
export function usePriceTitle(currency: string, fiat: FiatCurrency, price?: string) {
  const t = useTranslate();
  const name = useCurrencyName(currency);
  const isFocused = useIsFocused();
  const shown = price && new BigNumber(price).toFormat(fiatPrecision(currency, fiat));
  const title = shown && `${shown} | ${name} (${currency}) - ${t('tabs:market')}`;
  useEffect(() => {
    if (!isFocused || !title) return;
    // After the navigator has written its own.
    const frame = requestAnimationFrame(() => {
      document.title = title;
    });
    return () => cancelAnimationFrame(frame);
  }, [isFocused, title]);
}
