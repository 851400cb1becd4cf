import { BigNumber, diffDays, formatTime, readNumber } from 'kestrova-native-ui';
import { hasFailed } from '@/api/client/partialResultLink';
import { gainOf, rateText } from '@/api/money/lending';
import type { Holding } from './operations';

type Held = Pick<Holding, 'lendingSubscriptions' | 'interestRate' | 'days'>;

/** How much of a product the member holds, and what it gains; unknown while any part of them is. */
export function totalsOf(held: Held) {
  const { lendingSubscriptions, interestRate, days } = held;
  const none = hasFailed(held, 'lendingSubscriptions') ? [null] : [];
  const amounts = lendingSubscriptions?.map(({ amount }) => amount) ?? none;
  const known = (total: BigNumber) => (total.isNaN() ? undefined : total);
  return {
    amount: known(
      BigNumber.sum(0, ...amounts.map((amount) => readNumber(amount) ?? new BigNumber(NaN))),
    ),
    gain: known(BigNumber.sum(0, ...amounts.map((amount) => gainOf(amount, interestRate, days)))),
  };
}

const dateOf = (time: number) => formatTime(time, 'YYYY-MM-DD');

/** How many days of its term a product has run, by the calendar; the last day counts from its beginning. */
export function daysRun(
  { days, endedAt }: Pick<Holding, 'days' | 'endedAt'>,
  now: number = Date.now(),
) {
  const left = diffDays(dateOf(Number(endedAt)), dateOf(now));
  return Math.min(Math.max((days ?? 0) - left, 0), days ?? 0);
}

/** The rate of the product that follows; nothing where there is none to name. */
export function nextRate({ nextLendingProduct: next }: Pick<Holding, 'nextLendingProduct'>) {
  return next?.id && next.interestRate ? rateText(next) : undefined;
}

/** Whether it is too late to choose what follows. */
export const isLocked = (
  { renewLockingStartAt }: Pick<Holding, 'renewLockingStartAt'>,
  now: number = Date.now(),
) => now >= Number(renewLockingStartAt);
