import { Amount, ceilN, floorN } from 'kestrova-native-ui';
import { hasFailed } from '@/api/client/partialResultLink';
import { tradePrecision } from '@/api/currency';
import { PAYMENT_METHOD } from '@/api/money/orders';
import { getCalculatedAmountValue } from '@/api/money/payments';
import { amountOf } from '@/widgets/orders/amounts';

type Order = {
  type: string | null;
  paymentType: string | null;
  quoteAmount: Parameters<typeof amountOf>[0];
};

type Bank = { intraBank?: boolean | null };

/**
 * Whether the bank charges for bringing the proceeds of a sale to the member's account. Nobody knows while the account
 * is undefined, or what kind of order it is.
 */
export function hasTransferFee(
  order: Omit<Order, 'quoteAmount'>,
  account: Bank | null | undefined,
) {
  if (hasFailed(order, 'type', 'paymentType')) return undefined;
  const { type, paymentType } = order;
  if (type !== 'SELL' || paymentType !== PAYMENT_METHOD.ATM) return false;
  return account === undefined ? undefined : !account?.intraBank;
}

/**
 * What the buyer paid, or the seller received. A record may keep fractions that nobody can pay: a buyer paid the next
 * unit, and a seller never received them.
 */
export function settledAmount(
  { type, paymentType, quoteAmount }: Order,
  showTransferFee: boolean | undefined,
) {
  if (showTransferFee === undefined) return undefined;
  const isSell = type === 'SELL';
  const { value, currency } = amountOf(quoteAmount);
  const settled = getCalculatedAmountValue({
    side: isSell ? 'sell' : 'buy',
    paymentType: paymentType ?? '',
    quoteAmount: { value },
    showTransferFee,
  });
  const precision = tradePrecision(currency);
  return new Amount((isSell ? floorN : ceilN)(settled, precision), currency, precision);
}
