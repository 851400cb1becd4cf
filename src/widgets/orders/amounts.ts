import { Amount, ceilN } from 'kestrova-native-ui';
import type { PartialResult } from '@/api/client/partialResultLink';
import { FIAT_CURRENCY, isFiat, MAXIMUM_PRECISION, tradePrecision } from '@/api/currency';
import type { AMOUNT, ResultOf } from '@/api/graphql';
import { exactText } from '@/api/money/amountText';
import { getPaymentMethods } from '@/api/money/payments';

type Sent = PartialResult<ResultOf<typeof AMOUNT>> | null;

/** An amount as the server sends it; no number when it sends none. */
export const amountOf = (sent: Sent | undefined) =>
  new Amount(sent?.value ?? 'NaN', sent?.currency ?? '', sent?.precision ?? MAXIMUM_PRECISION);

type Payment = { quoteAmount: Sent; paymentType: string | null; debit: string | null };

/** What a buy costs, and how that is paid. Its record may keep fractions that nobody can pay: those are rounded up. */
export function paymentOf({ quoteAmount, paymentType, debit }: Payment) {
  const { value, currency } = amountOf(quoteAmount);
  const precision = tradePrecision(currency);
  const total = new Amount(ceilN(value, precision), currency, precision);
  return { total, ...getPaymentMethods(paymentType ?? '', total, debit ?? undefined) };
}

/** The price of one unit, with all its decimals. */
export function priceText(price: string | null | undefined, currency: string) {
  const grouped = exactText(price);
  return isFiat(currency)
    ? `${FIAT_CURRENCY[currency].dollarSymbol} ${grouped}`
    : `${grouped} ${currency}`;
}
