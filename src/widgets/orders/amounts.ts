import { Amount, BigNumber } from 'kestrova-native-ui';
import { FIAT_CURRENCY, isFiat, MAXIMUM_PRECISION } from '@/api/currency';

type Sent = { value: string | null; currency: string | null; precision: number | null } | null;

/** An amount as the server sends it. */
export const amountOf = (sent: Sent) =>
  new Amount(sent?.value ?? '0', sent?.currency ?? '', sent?.precision ?? MAXIMUM_PRECISION);

/** The price of one unit, with all its decimals. */
export function priceText(price: string | null, currency: string) {
  const grouped = new BigNumber(price ?? 0).toFormat();
  return isFiat(currency)
    ? `${FIAT_CURRENCY[currency].dollarSymbol} ${grouped}`
    : `${grouped} ${currency}`;
}
