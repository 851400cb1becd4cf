import { BigNumber } from 'kestrova-native-ui';
import { FIAT_CURRENCY, fiatPrecision, isFiat, type FiatCurrency } from '../currency';
import { numberOf } from './portfolio';

/** Stands in place of a return where there is none to speak of. */
export const NO_ROI = ' - - ';

const MOST_SHOWN = 10_000;

/** A profit in percent of its cost, half up to two decimals. */
function toRoiText(profit: BigNumber, cost: BigNumber) {
  if (cost.isZero()) return '∞ %';
  const percent = profit.div(cost).times(100);
  if (percent.gt(MOST_SHOWN)) return '> 10,000%';
  return `${profit.gt(0) ? '+' : ''}${percent.toFixed(2)}%`;
}

type Position = {
  currency: string;
  fiat: FiatCurrency;
  amount: BigNumber;
  /** In TWD, as the server tells it. */
  avgCost: string | null;
  /** In the fiat; 0 without a market. */
  price: BigNumber;
  /** What one unit of the fiat is worth in TWD. */
  rate: BigNumber;
};

/** What a holding has cost and earned in the fiat, exact and as text, as far as that is known. */
export function calculateROI({ currency, fiat, amount, avgCost, price, rate }: Position) {
  if (isFiat(currency) || amount.lte(0) || price.isZero()) {
    return { cost: '0', profit: '0', roi: NO_ROI, avgCostDisplay: NO_ROI };
  }
  const unitCost = numberOf(avgCost).div(rate);
  const unitProfit = price.minus(unitCost);
  if (!unitProfit.times(amount).isFinite()) return { roi: NO_ROI, avgCostDisplay: NO_ROI };
  const shownCost = unitCost.toFormat(fiatPrecision(currency, fiat));
  return {
    cost: unitCost.times(amount).toFixed(),
    profit: unitProfit.times(amount).toFixed(),
    roi: toRoiText(unitProfit, unitCost),
    avgCostDisplay: `≈${FIAT_CURRENCY[fiat].dollarSymbol} ${shownCost}`,
  };
}

/** What holdings that cost so much, and are worth so much now, have earned. */
export function calculateTotalROI(totalCost: BigNumber.Value, totalValue: BigNumber.Value) {
  const cost = new BigNumber(totalCost);
  const profit = new BigNumber(totalValue).minus(cost);
  if (!profit.isFinite()) return { totalROI: NO_ROI };
  const isEmpty = cost.isZero() && profit.isZero();
  return { totalROI: isEmpty ? NO_ROI : toRoiText(profit, cost), totalProfit: profit.toFixed(8) };
}
