import { isFiat } from '@/api/currency';
import type { Translate } from '@/services/i18n';

/** The balance that an order of this currency is paid from, or pays into. */
export const balanceName = (t: Translate, currency: string) =>
  isFiat(currency)
    ? t(`trade:payment_type_${currency}_BALANCE`)
    : t('trade:currency_balance', { currency });

/** Only in TWD there is a choice: everything else is paid from the balance, whatever the order calls it. */
export const methodName = (t: Translate, type: string, currency: string) =>
  currency === 'TWD' ? t(`trade:payment_type_${type}`) : balanceName(t, currency);
