import { BigNumber, bothSides, readNumber, type Amount } from 'kestrova-native-ui';
import { tradePrecision } from '@/api/currency';
import { FIXED_AMOUNT, type PaymentMethod } from '@/api/money/orders';
import { getPaymentMethods } from '@/api/money/payments';
import type { Traded } from './market';
import { isPaidAtOnce } from './payment';

/** How the pair is computed with and written. */
export const pairOf = ({ side, base, quote }: Traded, price: string) => ({
  base,
  quote,
  basePrecision: tradePrecision(base),
  quotePrecision: tradePrecision(quote),
  price,
  isBuyOrSend: side === 'buy',
});

type OrderTerms = Traded & {
  /** The amount that the member typed. The other one follows the price. */
  lockedAmount: Amount;
  price: string;
  paymentType: PaymentMethod;
  /** Whether the TWD balance pays as much as it can. */
  payWithBalance: boolean;
  twdBalance: string;
};

/** A half-typed amount ends with a point. */
const plain = (value: string) => value.replace(/\.$/, '');

/** An order at a price: what changes hands, how it is paid, and what the server is told. */
export function settleOrder({
  lockedAmount,
  price,
  paymentType,
  payWithBalance,
  twdBalance,
  ...traded
}: OrderTerms) {
  const { side, base, quote } = traded;
  const sides = bothSides(lockedAmount, pairOf(traded, price));
  const { baseAmount, quoteAmount, roundedBase, roundedQuote: total } = sides;
  const isSplit = side === 'buy' && payWithBalance && !isPaidAtOnce(paymentType);
  const debit = isSplit ? BigNumber.min(readNumber(twdBalance) ?? 0, total.value).toString() : '0';
  return {
    baseAmount,
    /** What is bought or sold. */
    volume: roundedBase,
    /** What is spent or earned. */
    total,
    payment: getPaymentMethods(paymentType, total, debit),
    order: {
      baseAmount: { value: roundedBase.value, currency: base },
      quoteAmount: { value: plain(quoteAmount.value), currency: quote },
      price,
      fixedAmount: lockedAmount.currency === base ? FIXED_AMOUNT.VOLUME : FIXED_AMOUNT.FUNDS,
      paymentType,
      debit,
    },
  };
}

export type SettledOrder = ReturnType<typeof settleOrder>;
