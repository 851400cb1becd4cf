/*
 * Packs a market's prices and daily change into one short message, all taken at the same moment.
 */
import { dailyChange, pricesOf } from './prices.ts';

/** A market as the stream tells it. */
export function feedOf(coin: string, fiat: string) {
  const time = Date.now();
  const quote = fiat.toUpperCase();
  const { buy, sell } = pricesOf(coin, quote, time);
  return {
    M: coin.toLowerCase() + fiat,
    T: time,
    dc: dailyChange(coin, quote, time),
    pr: { ask: buy, bid: sell },
  };
}
