import { BigNumber, readNumber } from 'kestrova-native-ui';
import { fiatPrecision, isFiat, type FiatCurrency } from '../currency';
import type { useAssets } from '../operations/balances';
import type { PriceMap } from '../stream/prices';
import {
  numberOf,
  calculateFiatValue,
  getPieData,
  hasPrices,
  knownText,
  priceOf,
  toFiatText,
} from './portfolio';
import { calculateROI, calculateTotalROI, NO_ROI } from './returns';

type Assets = Partial<NonNullable<ReturnType<typeof useAssets>['data']>>;

/** Sums are unknown until both their balances and the prices have come, and while any part of them is. */
export function sumAssets(
  { assets, lendingBalances }: Assets,
  prices: PriceMap,
  fiat: FiatCurrency,
) {
  const isKnown = Boolean(assets) && hasPrices(prices, fiat);
  const spot = calculateFiatValue(assets ?? [], prices, fiat, { withLocked: true });
  const lent = calculateFiatValue(lendingBalances ?? [], prices, fiat);
  const show = (total: BigNumber) =>
    isKnown && total.isFinite() ? toFiatText(total, fiat) : undefined;
  return {
    isKnown,
    spot,
    spotTotalFiatBalance: show(spot.total),
    totalFiatBalance: lendingBalances && show(spot.total.plus(lent.total)),
  };
}

const sum = (amounts: (string | undefined)[]) => BigNumber.sum(0, ...amounts.map(numberOf));

/** The wallet: its sums, its chart and a row for every holding with its value and return. */
export function toPortfolio(data: Assets, prices: PriceMap, fiat: FiatCurrency) {
  const { isKnown, spot, ...totals } = sumAssets(data, prices, fiat);
  const rate = priceOf(fiat, prices, 'TWD');
  const suspended = data.currenciesDepositSuspendedStatus?.filter((status) => status.suspended);
  const rows = spot.assets.map(({ currency, balance, locked, avgCost, amount, fiatBalance }) => {
    const marketPrice = priceOf(currency, prices, fiat);
    // Before the prices have come, a coin without one isn't worth nothing.
    const price = isKnown || marketPrice.gt(0) ? marketPrice : numberOf();
    return {
      currency,
      /** What is available and what is locked together. */
      amount: knownText(amount),
      balance: readNumber(balance)?.toFixed(),
      locked: readNumber(locked)?.toFixed(),
      avgCost: currency === 'TWD' ? '1' : readNumber(avgCost)?.toFixed(),
      fiatBalance: isKnown || price.gt(0) ? knownText(fiatBalance) : undefined,
      fiatPrecision: fiatPrecision(currency, fiat),
      suspended: suspended?.some((status) => status.currency === currency) ?? false,
      ...calculateROI({ currency, fiat, amount, avgCost, price, rate }),
    };
  });
  const coins = rows.filter(({ currency }) => !isFiat(currency));
  return {
    ...totals,
    ...(isKnown
      ? calculateTotalROI(
          sum(coins.map(({ cost }) => cost)),
          sum(coins.map(({ fiatBalance }) => fiatBalance)),
        )
      : { totalROI: NO_ROI }),
    pieData: getPieData(spot.assets, spot.total),
    listData: rows,
  };
}
