import { Alert, BigNumber, formatDecimal, readNumber } from 'kestrova-native-ui';
import { UNLIMITED } from '@/api/money/orders';
import { translate, type Values } from '@/services/i18n';
import type { TextKey } from '@/texts/texts';

/** Decimal text, or "unlimited"; missing while it isn't known. */
type Limit = string | null | undefined;

/** The most or the least that an amount may be, and what the member reads when it is not. */
export type Bound = ({ most: Limit } | { least: Limit }) & {
  refusal: TextKey;
  /** Stands behind the limit that the refusal tells. */
  unit?: string;
  values?: Values;
};

const limitOf = (bound: Bound) => ('most' in bound ? bound.most : bound.least);

/** Whether all limits are known. Until then no amount is accepted. */
export const areLimitsKnown = (bounds: readonly Bound[]) =>
  bounds.every((bound) => limitOf(bound) === UNLIMITED || readNumber(limitOf(bound)));

function isBroken(amount: string, bound: Bound) {
  const limit = limitOf(bound) ?? '';
  if (limit === UNLIMITED) return false;
  const value = new BigNumber(amount);
  return 'most' in bound ? value.gt(limit) : value.lt(limit);
}

/** The first bound that an amount breaks, in the member's words. */
export function refusalOf(
  amount: string,
  bounds: readonly Bound[],
): Parameters<typeof translate> | undefined {
  const broken = bounds.find((bound) => isBroken(amount, bound));
  if (!broken) return undefined;
  const limit = [formatDecimal(limitOf(broken) ?? '', 20), broken.unit].filter(Boolean).join(' ');
  return [broken.refusal, { ...broken.values, amount: limit }];
}

/** Whether an amount is within its bounds; tells the member if it isn't. */
export function checkAmount(amount: string, bounds: readonly Bound[]) {
  if (!areLimitsKnown(bounds)) return false;
  const refusal = refusalOf(amount, bounds);
  if (refusal) Alert.alert('', translate(...refusal));
  return !refusal;
}
