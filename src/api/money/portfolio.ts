import { BigNumber, readNumber } from 'kestrova-native-ui';
import { FIAT_CURRENCY, PIE_COLOR, priceKey, type FiatCurrency } from '../currency';
import type { PriceMap } from '../stream/prices';

/** An amount to calculate with: what is unknown is no number, and neither is whatever comes of it. */
export const numberOf = (text?: string | null) => readNumber(text) ?? new BigNumber(NaN);

/** The result of a calculation as text, if it is known. */
export const knownText = (amount: BigNumber) => (amount.isFinite() ? amount.toFixed() : undefined);

/** What the server tells of one currency that a member holds. */
export type Holding = {
  currency: string | null;
  balance: string | null;
  locked?: string | null;
};

/** Whether coins have prices in this fiat yet, and the fiats in each other: what has none is worth nothing. */
export const hasPrices = (prices: PriceMap, fiat: FiatCurrency) =>
  priceKey('USD', 'TWD') in prices &&
  Object.values(prices).some(({ currency }) => currency && priceKey(currency, fiat) in prices);

/** What one unit is worth: nothing without a market in this fiat. Nobody knows without a currency. */
export function priceOf(currency: string, prices: PriceMap, fiat: FiatCurrency) {
  if (!currency) return numberOf();
  if (currency === fiat) return new BigNumber(1);
  const market = prices[priceKey(currency, fiat)];
  return market ? numberOf(market.avgPrice) : new BigNumber(0);
}

/** The holdings with their exact value in the fiat, largest first, and the sum. */
export function calculateFiatValue<Held extends Holding>(
  holdings: readonly Held[],
  prices: PriceMap,
  fiat: FiatCurrency,
  { withLocked = false } = {},
) {
  const assets = holdings.map((holding) => {
    const currency = holding.currency ?? '';
    const amount = numberOf(holding.balance).plus(withLocked ? numberOf(holding.locked) : 0);
    // Nothing of a coin is worth nothing, whatever it costs.
    const fiatBalance = amount.isZero() ? amount : amount.times(priceOf(currency, prices, fiat));
    return { ...holding, currency, amount, fiatBalance };
  });
  return {
    assets: assets.sort((one, other) => other.fiatBalance.comparedTo(one.fiatBalance) ?? 0),
    total: BigNumber.sum(0, ...assets.map(({ fiatBalance }) => fiatBalance)),
  };
}

/** A sum as it is shown: never more than there is. */
export const toFiatText = (total: BigNumber, fiat: FiatCurrency) =>
  total.toFixed(FIAT_CURRENCY[fiat].precision, BigNumber.ROUND_DOWN);

const LARGEST = 3;

/** The slices of the portfolio chart in percent: the largest holdings and, in one without a name, all others. */
export function getPieData(
  assets: readonly { currency: string; fiatBalance: BigNumber }[],
  total: BigNumber,
) {
  const slices = assets.slice(0, LARGEST).map(({ currency, fiatBalance }, index) => ({
    currency,
    proportion: total.gt(0) ? fiatBalance.times(100).div(total).toNumber() : 0,
    color: PIE_COLOR[index]!,
  }));
  if (assets.length <= LARGEST) return slices;
  const rest = slices.reduce((left, { proportion }) => left - proportion, 100);
  return [...slices, { currency: '', proportion: rest, color: PIE_COLOR[LARGEST] }];
}
