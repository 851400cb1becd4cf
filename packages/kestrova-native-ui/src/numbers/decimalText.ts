import { BigNumber } from './decimal';

const round = (x: BigNumber.Value, decimals: number, mode: BigNumber.RoundingMode) =>
  new BigNumber(x).decimalPlaces(decimals, mode).toString();

/** Rounded toward minus infinity, without trailing zeros. */
export const floorN = (x: BigNumber.Value, n: number) => round(x, n, BigNumber.ROUND_FLOOR);

/** Rounded toward plus infinity, without trailing zeros. */
export const ceilN = (x: BigNumber.Value, n: number) => round(x, n, BigNumber.ROUND_CEIL);

export const getFractionDigits = (text: string) => text.split('.')[1]?.length ?? 0;

export const removeTrailingZeros = (text: string) =>
  text.includes('.') ? text.replace(/\.?0*$/, '') : text;

const LEADING_NUMBER = /^\s*([+-]?(?:\d+\.?\d*|\.\d+)(?:e[+-]?\d+)?)/i;

/** A text that the server may leave out, or that isn't known yet. */
export type MaybeText = string | null | undefined;

/** The number that a text begins with, with all its digits; none where nothing is known, for a placeholder or a mask. */
export function readNumber(text?: string | number | null) {
  const digits = LEADING_NUMBER.exec(String(text))?.[1];
  const number = new BigNumber(digits ?? NaN);
  return number.isFinite() ? number : undefined;
}

/** Stands in place of a figure that isn't known. */
export const UNKNOWN = '--';

/** Grouped by thousands, with at most the given decimals and no trailing zeros. */
export function formatDecimal(
  x: BigNumber.Value,
  decimals: number,
  mode: BigNumber.RoundingMode = BigNumber.ROUND_HALF_UP,
) {
  const rounded = new BigNumber(x).decimalPlaces(decimals, mode);
  if (rounded.isNaN()) return UNKNOWN;
  return rounded.isZero() ? '0' : rounded.toFormat();
}
