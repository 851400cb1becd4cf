import { BigNumber, ceilN, getFractionDigits, readNumber } from 'kestrova-native-ui';
import type { Bound } from '@/widgets/orders/amountCheck';
import type { Product } from './documents';

type Text = string | null | undefined;

type Limits = Pick<Product, 'minFundingUnit' | 'maxFunding' | 'maxTotalFunding' | 'totalFunding'>;

const numberOf = (text: Text) => readNumber(text) ?? new BigNumber(NaN);

const known = (number: BigNumber) => (number.isFinite() ? number.toFixed() : undefined);

const smaller = (one: BigNumber, other: BigNumber) =>
  one.isNaN() || other.isNaN() ? new BigNumber(NaN) : BigNumber.min(one, other);

/** What the product has left for a member who has subscribed so much of it already. */
export const roomIn = ({ maxTotalFunding, totalFunding, maxFunding }: Limits, subscribed: Text) =>
  known(
    smaller(
      numberOf(maxTotalFunding).minus(numberOf(totalFunding)),
      numberOf(maxFunding).minus(numberOf(subscribed)),
    ),
  );

/** The decimals of an amount follow from its step. */
export const precisionOf = ({ minFundingUnit }: Pick<Limits, 'minFundingUnit'>) =>
  getFractionDigits(known(numberOf(minFundingUnit)) ?? '');

/** The most that "Max" can type, in whole steps of the last decimal. */
export const largestAmount = (balance: Text, room: Text, precision: number) =>
  known(
    BigNumber.max(smaller(numberOf(balance), numberOf(room)), 0).decimalPlaces(
      precision,
      BigNumber.ROUND_FLOOR,
    ),
  );

/** What an amount has to keep to, in the order in which the member is told. */
export const boundsOf = (
  { minFundingUnit, maxTotalFunding, currency }: Limits & Pick<Product, 'currency'>,
  balance: Text,
  room: Text,
): Bound[] => {
  const unit = currency ?? '';
  return [
    { most: balance, refusal: 'yield:available_amount_alert' },
    { least: minFundingUnit, refusal: 'yield:min_amount_limit_alert', unit },
    { most: maxTotalFunding, refusal: 'yield:max_total_amount_limit_alert', unit },
    { most: room, refusal: 'yield:max_remaining_amount_limit_alert', unit },
  ];
};

export const isInSteps = (amount: string, step: Text) =>
  new BigNumber(amount).mod(numberOf(step)).isZero();

/** About what an amount is worth, in whole TWD; unknown with the price. */
export function estimate(amount: string, price: Text) {
  const worth = new BigNumber(amount).times(numberOf(price));
  return worth.isFinite() ? new BigNumber(ceilN(worth, 0)).toFormat() : undefined;
}
