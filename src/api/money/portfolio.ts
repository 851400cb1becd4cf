import { BigNumber } from 'kestrova-native-ui';
import { FIAT_CURRENCY, PIE_COLOR, priceKey, type FiatCurrency } from '../currency';
import type { PriceMap } from '../stream/prices';

/** What the server tells of one currency that a member holds. */
export type Holding = {
  currency: string | null;
  balance: string | null;
  locked?: string | null;
};

/** Whether coins have prices in this fiat yet; the rate between the fiats alone would value every coin at nothing. */
export const hasPrices = (prices: PriceMap, fiat: FiatCurrency) =>
  Object.values(prices).some(({ currency }) => currency && priceKey(currency, fiat) in prices);

/** What one unit is worth; nothing is known of a coin without a market in this fiat. */
export const priceOf = (currency: string, prices: PriceMap, fiat: FiatCurrency) =>
  currency === fiat ? '1' : prices[priceKey(currency, fiat)]?.avgPrice;

/** The holdings with their exact value in the fiat, largest first, and the sum. What has no price counts nothing. */
export function calculateFiatValue<Held extends Holding>(
  holdings: readonly Held[],
  prices: PriceMap,
  fiat: FiatCurrency,
  { withLocked = false } = {},
) {
  const assets = holdings.map((holding) => {
    const currency = holding.currency ?? '';
    const amount = new BigNumber(holding.balance ?? 0).plus((withLocked && holding.locked) || 0);
    const fiatBalance = amount.times(priceOf(currency, prices, fiat) ?? 0);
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
    proportion: total.isZero() ? 0 : fiatBalance.times(100).div(total).toNumber(),
    color: PIE_COLOR[index],
  }));
  if (assets.length <= LARGEST) return slices;
  const rest = slices.reduce((left, { proportion }) => left - proportion, 100);
  return [...slices, { currency: '', proportion: rest, color: PIE_COLOR[LARGEST] }];
}
