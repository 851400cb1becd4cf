import { isFiat, type FiatCurrency } from '@/api/currency';
import { FILTERED_TWD, FILTERED_USD } from '@/api/money/hidden';
import type { HeldCurrency } from '@/api/money/usePortfolio';
import type { User } from '@/api/profile';
import { STAGE } from '@/widgets/guards/stage';

export const NAV_DURATIONS = [
  { label: '1W', value: 'WEEK' },
  { label: '1M', value: 'MONTH' },
  { label: '3M', value: 'QUARTER' },
  { label: '1Y', value: 'YEAR' },
] as const;

/** Whoever may not trade has no returns to look at. */
export const mayTrade = (member: Pick<User, 'accountLevel'> | undefined) =>
  (member?.accountLevel ?? 0) >= STAGE.CAN_TRADE_AND_ABOVE;

/** What counts as next to nothing. */
export const leastShown = (fiat: FiatCurrency) => (fiat === 'USD' ? FILTERED_USD : FILTERED_TWD);

/** The fiats first, then the coins; on demand without those that are worth next to nothing. */
export function visibleRows(
  rows: readonly HeldCurrency[],
  { hidesMicro, fiat }: { hidesMicro: boolean; fiat: FiatCurrency },
) {
  const fiats = rows.filter(({ currency }) => isFiat(currency));
  const coins = rows.filter(({ currency }) => !isFiat(currency));
  // What isn't known may be worth a lot.
  const isShown = ({ fiatBalance }: HeldCurrency) =>
    !hidesMicro || fiatBalance === undefined || Number(fiatBalance) >= leastShown(fiat);
  return [...fiats, ...coins.filter(isShown)];
}
