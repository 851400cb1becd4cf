import { BigNumber, readNumber, UNKNOWN, type MaybeText } from 'kestrova-native-ui';
import { LOADING_PLACEHOLDER } from './hidden';

/** An amount with all its decimals. */
export const exactText = (amount: MaybeText, unknown = UNKNOWN) =>
  readNumber(amount)?.toFormat() ?? unknown;

/** The same with its unit. */
export const amountText = (amount: MaybeText, unit: MaybeText) =>
  `${exactText(amount)} ${unit ?? ''}`;

/** The same where the page is there before its amounts. */
export const awaitedText = (amount: MaybeText, unit: string) =>
  `${exactText(amount, LOADING_PLACEHOLDER)} ${unit}`;

/** About what an amount is worth, in whole TWD; undefined while the price is unknown. */
export function estimate(amount: string, price: MaybeText) {
  const worth = new BigNumber(amount || 0).times(readNumber(price) ?? NaN);
  return worth.isFinite() ? worth.toFormat(0, BigNumber.ROUND_CEIL) : undefined;
}
