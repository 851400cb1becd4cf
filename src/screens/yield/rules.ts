import { BigNumber, UNKNOWN, type MaybeText } from 'kestrova-native-ui';
import { FIAT_CURRENCY, type FiatCurrency } from '@/api/currency';
import { calculateFiatValue, hasPrices, knownText, numberOf } from '@/api/money/portfolio';
import type { PriceMap } from '@/api/stream/prices';
import { secondText } from '@/widgets/history/times';
import type { LendingBalances } from './operations';

/** The kinds of yield products, in display order. Their names are the same in every language. */
export const KINDS = [
  { label: 'Lending', value: 'lending' },
  { label: 'Orbela', value: 'defi' },
] as const;

export type Kind = (typeof KINDS)[number]['value'];

type Product = { status?: MaybeText; totalFunding?: MaybeText; maxTotalFunding?: MaybeText };

export const isFull = ({ totalFunding, maxTotalFunding }: Product) =>
  Boolean(totalFunding) && totalFunding === maxTotalFunding;

/** Whether a product takes subscriptions. */
export const isOpen = (product: Product) => product.status === 'fundraising' && !isFull(product);

/** A time as the server sends it, once it is known. */
export const timeText = (time: MaybeText | number) => secondText(time) || UNKNOWN;

export const requiresStake = (required: MaybeText) => numberOf(required).gt(0);

/** How much a member still has to stake; undefined while that isn't known. */
export const missingStake = (required: MaybeText, staked: MaybeText) =>
  requiresStake(required)
    ? knownText(BigNumber.max(numberOf(required).minus(numberOf(staked)), 0))
    : '0';

/** The worth of all balances and of all gains; unknown until they and the prices have come. */
export function sumLendings(balances: LendingBalances, prices: PriceMap, fiat: FiatCurrency) {
  const show = (held: { currency: string | null; balance: string | null }[]) => {
    const { total } = calculateFiatValue(held, prices, fiat);
    return total.isFinite()
      ? `${FIAT_CURRENCY[fiat].dollarSymbol} ${total.toFormat(2, BigNumber.ROUND_DOWN)}`
      : undefined;
  };
  if (!balances || !hasPrices(prices, fiat)) return {};
  return {
    balance: show(balances),
    gain: show(balances.map(({ currency, gain }) => ({ currency, balance: gain }))),
  };
}
