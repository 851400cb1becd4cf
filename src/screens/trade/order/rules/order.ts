import { BigNumber, bothSides, type Amount, trimPoint } from 'kestrova-native-ui';
import { tradePrecision } from '@/api/currency';
import { FIXED_AMOUNT, PAYMENT_METHOD, type PaymentMethod } from '@/api/money/orders';
import { getPaymentMethods } from '@/api/money/payments';
import type { Traded } from './market';
import { debitableFrom, isPaidAtOnce } from './payment';

/** How the pair is computed with and written. */
export const pairOf = ({ side, base, quote }: Traded, price: string) => ({
  base,
  quote,
  basePrecision: tradePrecision(base),
  quotePrecision: tradePrecision(quote),
  price,
  isBuyOrSend: side === 'buy',
});

type Terms = Traded & {
  /** The amount that the member typed. The other one follows the price. */
  lockedAmount: Amount;
  price: string;
  paymentType: PaymentMethod;
};

/** An order of which the TWD balance pays a part. */
function settle({ lockedAmount, price, paymentType, ...traded }: Terms, debit = '0') {
  const { base, quote } = traded;
  const sides = bothSides(lockedAmount, pairOf(traded, price));
  const { baseAmount, quoteAmount, roundedBase, roundedQuote: total } = sides;
  return {
    baseAmount,
    /** What is bought or sold. */
    volume: roundedBase,
    /** What is spent or earned. */
    total,
    payment: getPaymentMethods(paymentType, total, debit),
    order: {
      baseAmount: { value: roundedBase.value, currency: base },
      quoteAmount: { value: trimPoint(quoteAmount.value), currency: quote },
      price,
      fixedAmount: lockedAmount.currency === base ? FIXED_AMOUNT.VOLUME : FIXED_AMOUNT.FUNDS,
      paymentType,
      debit,
    },
  };
}

export type SettledOrder = ReturnType<typeof settle>;

type Payment = {
  /** Whether the TWD balance pays as much as it can. */
  payWithBalance: boolean;
  twdBalance: string | undefined;
  /** What one unit costs out of the balance. */
  balancePrice: string;
};

/** An order at the prices of the moment: what changes hands, how it is paid, and what the server is told. */
export function settleOrder({
  payWithBalance,
  twdBalance,
  balancePrice,
  ...terms
}: Terms & Payment): SettledOrder {
  if (terms.side === 'sell' || !payWithBalance || isPaidAtOnce(terms.paymentType)) {
    return settle(terms);
  }
  const debit = debitableFrom(twdBalance);
  const split = settle(terms, debit);
  if (new BigNumber(split.total.value).gt(debit)) return split;
  // Nothing is left to pay elsewhere: the price may have fallen since, or money have come in.
  return settle({ ...terms, price: balancePrice, paymentType: PAYMENT_METHOD.TWD_BALANCE });
}
