import { BigNumber, readNumber, UNKNOWN, type MaybeText } from 'kestrova-native-ui';
import { hasFailed } from '../client/partialResultLink';

/** What a yield product pays a year, in fractions of the amount. */
export type Rates = {
  /** "lending" or "defi". */
  type?: MaybeText;
  /** Whether `interestRate` is final. */
  isSettled?: boolean | null;
  interestRate?: MaybeText;
  minInterestRate?: MaybeText;
  maxInterestRate?: MaybeText;
};

const percent = (rate: MaybeText) => {
  const known = readNumber(rate);
  return known ? `${known.times(100).toFormat()}%` : UNKNOWN;
};

/** What a product pays at least; unknown while either end of its range is: one end alone would read as a fixed rate. */
export function leastRate(rates: Rates) {
  const { interestRate, minInterestRate, maxInterestRate } = rates;
  const isKnown =
    minInterestRate !== undefined &&
    maxInterestRate !== undefined &&
    !hasFailed(rates, 'minInterestRate', 'maxInterestRate');
  return isKnown ? (minInterestRate ?? interestRate) : undefined;
}

/** The rate as it is shown; a range until it is final. */
export function rateText(rates: Rates) {
  const { isSettled, interestRate, maxInterestRate: most } = rates;
  if (isSettled) return percent(interestRate);
  const least = leastRate(rates);
  return least && most ? `${percent(least)} ~ ${percent(most)}` : percent(least);
}

/** Whether a gain can be promised: a DeFi product tells its rate only afterwards. */
export const hasFixedGain = ({ type, isSettled }: Rates) =>
  type === 'lending' || (type === 'defi' && isSettled === true);

/** What an amount gains over the term, never rounded up; NaN while something of it is unknown. */
export const gainOf = (amount: MaybeText, rate: MaybeText, days: number | null | undefined) =>
  // The part of the year is the one number that isn't decimal.
  (readNumber(rate) ?? new BigNumber(NaN))
    .times((days ?? NaN) / 365)
    .times(readNumber(amount) ?? NaN)
    .decimalPlaces(8, BigNumber.ROUND_FLOOR);

export function gainText(...term: Parameters<typeof gainOf>) {
  const gain = gainOf(...term);
  return gain.isNaN() ? UNKNOWN : gain.toFixed(8);
}
