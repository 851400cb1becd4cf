import { Amount, ceilN } from 'kestrova-native-ui';
import { DISPLAY_PRICE_PRECISION } from '@/api/currency';
import { getPaymentMethods } from '@/api/money/payments';
import { amountOf } from '@/widgets/orders/amounts';
import type { PendingOrder } from '../documents';

/** What there is to pay, and how. Whoever pays outside of the app pays whole dollars. */
export function paymentOf(order: Pick<PendingOrder, 'quoteAmount' | 'paymentType' | 'debit'>) {
  const { value, currency, precision } = amountOf(order.quoteAmount);
  const total = new Amount(ceilN(value, DISPLAY_PRICE_PRECISION.TWD), currency, precision);
  return { total, ...getPaymentMethods(order.paymentType ?? '', total, order.debit ?? undefined) };
}
