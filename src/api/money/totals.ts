import { BigNumber } from 'kestrova-native-ui';
import { fiatPrecision, isFiat, type FiatCurrency } from '../currency';
import { LOADING_PLACEHOLDER } from './hidden';
import type { useAssets } from '../operations/balances';
import type { PriceMap } from '../stream/prices';
import { calculateFiatValue, getPieData, hasPrices, priceOf, toFiatText } from './portfolio';
import { calculateROI, calculateTotalROI, NO_ROI } from './returns';

type Assets = Partial<NonNullable<ReturnType<typeof useAssets>['data']>>;

/** Sums read as a placeholder until both the balances and the prices have come. */
export function sumAssets(
  { assets, lendingBalances }: Assets,
  prices: PriceMap,
  fiat: FiatCurrency,
) {
  const isKnown = Boolean(assets && lendingBalances) && hasPrices(prices, fiat);
  const spot = calculateFiatValue(assets ?? [], prices, fiat, { withLocked: true });
  const lent = calculateFiatValue(lendingBalances ?? [], prices, fiat);
  const show = (total: BigNumber) => (isKnown ? toFiatText(total, fiat) : LOADING_PLACEHOLDER);
  return {
    isKnown,
    spot,
    spotTotalFiatBalance: show(spot.total),
    totalFiatBalance: show(spot.total.plus(lent.total)),
  };
}

const sum = (amounts: BigNumber.Value[]) => BigNumber.sum(0, ...amounts);

/** The wallet: its sums, its chart and a row for every holding with its value and return. */
export function toPortfolio(data: Assets, prices: PriceMap, fiat: FiatCurrency) {
  const { isKnown, spot, ...totals } = sumAssets(data, prices, fiat);
  const rate = priceOf(fiat, prices, 'TWD');
  const suspended = data.currenciesDepositSuspendedStatus?.filter((status) => status.suspended);
  const rows = spot.assets.map(({ currency, balance, locked, avgCost, amount, fiatBalance }) => {
    const price = priceOf(currency, prices, fiat);
    return {
      currency,
      balance: balance ?? '0',
      locked: locked ?? '0',
      avgCost: currency === 'TWD' ? '1' : (avgCost ?? '0'),
      fiatBalance: isKnown || price ? fiatBalance.toFixed() : LOADING_PLACEHOLDER,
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
      : { totalROI: NO_ROI, totalProfit: LOADING_PLACEHOLDER }),
    pieData: getPieData(spot.assets, spot.total),
    listData: rows,
  };
}
