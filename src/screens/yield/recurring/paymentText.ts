import type { Translate } from '@/services/i18n';

/** Which of the member's balances pays. */
export function paymentText(t: Translate, currency: string | null) {
  if (currency === 'TWD') return t('trade:twd_balance');
  if (currency === 'USD') return t('trade:usd_balance');
  return `${currency} ${t('recurring_requests:balance')}`;
}
