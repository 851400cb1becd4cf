import { CURRENCY_NAME_KEY } from '@/api/currency';
import { useTranslate } from '@/services/i18n';

/** A currency's name in the current language; none for a code that the app doesn't know. */
export function useCurrencyName(code: string) {
  const t = useTranslate();
  const key = CURRENCY_NAME_KEY[code.toUpperCase()];
  return key ? t(key) : '';
}
