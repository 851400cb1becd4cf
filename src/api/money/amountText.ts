import { readNumber, UNKNOWN } from 'kestrova-native-ui';
import { LOADING_PLACEHOLDER } from './hidden';

type Text = string | null | undefined;

/** An amount with all its decimals. */
export const exactText = (amount: Text, unknown = UNKNOWN) =>
  readNumber(amount)?.toFormat() ?? unknown;

/** The same with its unit. */
export const amountText = (amount: Text, unit: Text) => `${exactText(amount)} ${unit ?? ''}`;

/** The same where the page is there before its amounts. */
export const awaitedText = (amount: Text, unit: string) =>
  `${exactText(amount, LOADING_PLACEHOLDER)} ${unit}`;
