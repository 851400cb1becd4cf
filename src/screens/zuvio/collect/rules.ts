import { Amount, bothSides, readNumber } from 'kestrova-native-ui';
import { DEFAULT_FIAT_CURRENCY, MAXIMUM_PRECISION, tradePrecision } from '@/api/currency';

/** The coins that an agent may collect. */
export const COLLECT_PAYMENT_CURRENCIES = ['BTC', 'ETH', 'QOX', 'USDC', 'USDT'];

export const DEFAULT_COLLECTED = 'USDT';

export const nothing = (currency: string) => new Amount('0', currency, tradePrecision(currency));

/**
 * What was typed on either side of the calculator, in TWD and in the coin: at least as much of the coin as the TWD are
 * worth, and only whole TWD. Without a price there is nothing to convert by.
 */
export function convert(typed: Amount, coin: string, price: string | null | undefined) {
  const rate = readNumber(price);
  if (!rate?.gt(0)) return undefined;
  const { roundedBase, roundedQuote } = bothSides(typed, {
    base: coin,
    quote: DEFAULT_FIAT_CURRENCY,
    basePrecision: MAXIMUM_PRECISION,
    quotePrecision: 0,
    price: rate.toFixed(),
    isBuyOrSend: false,
  });
  return { coins: roundedBase, twd: roundedQuote };
}
