import { BigNumber, getFractionDigits, type MaybeText } from 'kestrova-native-ui';
import { knownText, numberOf } from '@/api/money/portfolio';
import type { Bound } from '@/widgets/orders/amountCheck';
import type { Product } from './operations';

type Limits = Pick<Product, 'minFundingUnit' | 'maxFunding' | 'maxTotalFunding' | 'totalFunding'>;

/** What the product has left for a member who has subscribed so much of it already. */
export function roomIn(
  { maxTotalFunding, totalFunding, maxFunding }: Limits,
  subscribed: MaybeText,
) {
  const left = numberOf(maxTotalFunding).minus(totalFunding ?? 0);
  // Some products set no limit for one member.
  const own = maxFunding === null ? Infinity : numberOf(maxFunding).minus(numberOf(subscribed));
  return knownText(BigNumber.max(BigNumber.min(left, own), 0));
}

/** The decimals of an amount follow from its step. */
export const precisionOf = ({ minFundingUnit }: Pick<Limits, 'minFundingUnit'>) =>
  getFractionDigits(knownText(numberOf(minFundingUnit)) ?? '');

/** The most that "Max" can type, in whole steps of the last decimal. */
export const largestAmount = (balance: MaybeText, room: MaybeText, precision: number) =>
  knownText(
    BigNumber.min(numberOf(balance), numberOf(room)).decimalPlaces(
      precision,
      BigNumber.ROUND_FLOOR,
    ),
  );

/** What an amount has to keep to, in the order in which the member is told. */
export const boundsOf = (
  { minFundingUnit, maxTotalFunding, currency }: Limits & Pick<Product, 'currency'>,
  balance: MaybeText,
  room: MaybeText,
): Bound[] => {
  const unit = currency ?? '';
  return [
    { most: balance, refusal: 'yield:available_amount_alert' },
    { least: minFundingUnit, refusal: 'yield:min_amount_limit_alert', unit },
    { most: maxTotalFunding, refusal: 'yield:max_total_amount_limit_alert', unit },
    { most: room, refusal: 'yield:max_remaining_amount_limit_alert', unit },
  ];
};

export const isInSteps = (amount: string, step: MaybeText) =>
  new BigNumber(amount).mod(numberOf(step)).isZero();
