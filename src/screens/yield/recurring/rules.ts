import { BigNumber, type MaybeText } from 'kestrova-native-ui';
import { hasMarket, isFiat, pricePrecisionOf } from '@/api/currency';
import { knownText, numberOf } from '@/api/money/portfolio';
import { STAGE } from '@/widgets/guards';
import type { Ticker } from '../operations';
import type { Plan } from './operations';

const known = (number: BigNumber) => (number.isFinite() ? number : undefined);

type Totals = Pick<Plan, 'totalVolume' | 'totalFunds'>;

/** What one coin has cost on average; unknown before the first order. */
export const averagePrice = ({ totalVolume, totalFunds }: Totals) =>
  known(numberOf(totalFunds).div(numberOf(totalVolume)));

/** How the worth of what a plan has bought has changed, in percent and in money; unknown with the prices. */
export function valueChange(totals: Totals, ticker: Ticker | undefined) {
  const middle = numberOf(ticker?.buyPrice).plus(numberOf(ticker?.sellPrice)).div(2);
  const average = averagePrice(totals);
  const change = average && known(middle.minus(average).div(average));
  return change && { percent: change.times(100), gain: change.times(totals.totalFunds ?? 0) };
}

/** A change in percent with its sign, by which it can be coloured: 1, 0 or -1. */
export function changeText(percent: BigNumber) {
  const rounded = percent.decimalPlaces(2, BigNumber.ROUND_HALF_UP);
  const sign = rounded.comparedTo(0) ?? 0;
  return { sign, text: `${['-', '', '+'][sign + 1]}${rounded.abs().toFormat(2)}%` };
}

/** An amount of money: whole TWD, and two decimals of anything else, unless it takes more. */
export function moneyText(amount: BigNumber, currency: MaybeText, least = 0) {
  const decimals = Math.max(currency === 'TWD' ? 0 : 2, least);
  const rounded = amount.decimalPlaces(decimals, BigNumber.ROUND_HALF_UP);
  // Next to nothing has no sign.
  return `${(rounded.isZero() ? rounded.abs() : rounded).toFormat(decimals)} ${currency ?? ''}`;
}

type Pair = Pick<Plan, 'baseCurrency' | 'quoteCurrency'>;

/** An average price. That of a cheap coin would be nothing in whole TWD. */
export const averageText = (price: BigNumber, { baseCurrency, quoteCurrency }: Pair) =>
  moneyText(price, quoteCurrency, pricePrecisionOf(baseCurrency ?? '', quoteCurrency ?? ''));

/** The least that an order spends, in TWD. */
export const LEAST_IN_TWD = '100';

type Market = {
  spend: string;
  /** What one unit of the spent currency is worth in TWD. */
  rate: MaybeText;
  /** The largest order, in the coin, and its price. */
  largest: MaybeText;
  buyPrice: MaybeText;
};

/** How little and how much an order may spend; each is unknown until it can be computed. */
export function limitsOf({ spend, rate, largest, buyPrice }: Market) {
  const least = spend === 'TWD' ? LEAST_IN_TWD : new BigNumber(LEAST_IN_TWD).div(numberOf(rate));
  const most = numberOf(largest).times(numberOf(buyPrice));
  const round = (limit: BigNumber.Value) =>
    knownText(new BigNumber(limit).decimalPlaces(2, BigNumber.ROUND_HALF_UP));
  return { least: round(least), most: round(most) };
}

/** The coins that can be bought with a currency. */
export const coinsFor = (spend: string, coins: readonly string[]) =>
  coins.filter((coin) => hasMarket(coin, spend));

/** What a coin can be bought with. Fiat takes a member who may trade. */
export const moneyFor = (coin: string, accountLevel: number) =>
  ['TWD', 'USD', 'USDC', 'USDT'].filter(
    (spend) =>
      hasMarket(coin, spend) && (!isFiat(spend) || accountLevel >= STAGE.CAN_TRADE_AND_ABOVE),
  );
