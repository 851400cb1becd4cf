import { isFiat } from '@/api/currency';
import { hasText, type Translate } from '@/services/i18n';

/** The balance that an order of this currency is paid from, or pays into. */
export const balanceName = (t: Translate, currency: string) =>
  isFiat(currency)
    ? t(`trade:payment_type_${currency}_BALANCE`)
    : t('trade:currency_balance', { currency });

/** Only in TWD there is a choice: everything else is paid from the balance, whatever the order calls it. */
export function methodName(t: Translate, type: string, currency: string) {
  if (currency !== 'TWD') return balanceName(t, currency);
  const key = `trade:payment_type_${type}`;
  return hasText(key) ? t(key) : type;
}
