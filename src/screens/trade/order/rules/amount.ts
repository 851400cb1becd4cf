import { Alert, BigNumber, formatDecimal, type Amount } from 'kestrova-native-ui';
import { isFiat, MAXIMUM_PRECISION } from '@/api/currency';
import { LOADING_PLACEHOLDER } from '@/api/money/hidden';
import type { OrderSide } from '@/api/money/orders';
import { translate, type Translate } from '@/services/i18n';
import type { Limit, Traded } from './market';

export type CheckedAmount = {
  side: OrderSide;
  baseAmount: Amount;
  /** Its balance is that of the coin when the coin is sold. */
  asset: { balance: string | null } | null | undefined;
  minimum: Limit;
  maximum: Limit;
};

/** With all its decimals, and its unit. */
const limitText = ({ value, currency }: NonNullable<Limit>) =>
  `${formatDecimal(value, 20)} ${currency}`;

/** Why an amount can't be traded. Whether a buyer can pay for it is another question. */
export function amountRefusal({
  side,
  baseAmount,
  asset,
  minimum,
  maximum,
}: CheckedAmount): Parameters<Translate> | undefined {
  const value = new BigNumber(baseAmount.value);
  if (side === 'sell' && value.gt(asset?.balance ?? NaN)) return ['trade:available_amount_alert'];
  if (minimum && value.lt(minimum.value)) {
    return ['trade:min_order_limit_alert', { amount: limitText(minimum) }];
  }
  if (maximum && value.gt(maximum.value)) {
    return ['trade:max_order_limit_alert', { amount: limitText(maximum) }];
  }
  return undefined;
}

/** Whether enough is known to judge an amount. Before, nothing goes on. */
export const canCheck = ({ asset, minimum, maximum }: Omit<CheckedAmount, 'baseAmount'>) =>
  Boolean(asset && minimum && maximum);

/** Whether an amount may go on; says why not. */
export function checkAmount(checked: CheckedAmount) {
  if (!canCheck(checked)) return false;
  const refusal = amountRefusal(checked);
  if (refusal) Alert.alert('', translate(...refusal));
  return !refusal;
}

type Offered = Traded & {
  /** See `payingBalance`. */
  balance: string | undefined;
  minimum: Limit;
  maximum: Limit;
};

/** What a member should know of an amount before typing it: how much there is, and how much can be traded at once. */
export function amountTips(t: Translate, { side, base, quote, balance, ...limits }: Offered) {
  const { minimum, maximum } = limits;
  const isBuy = side === 'buy';
  const currency = isBuy ? quote : base;
  const amount = balance
    ? formatDecimal(balance, MAXIMUM_PRECISION, BigNumber.ROUND_DOWN)
    : LOADING_PLACEHOLDER;
  const available =
    !isBuy && isFiat(quote)
      ? t('trade:available_amount', { amount: `${amount} ${currency}` })
      : t('trade:amount_currency_available', { amount, currency });
  const text = t(isBuy ? 'trade:buying_amount' : 'trade:selling_amount');
  return [
    // The way to pay names that balance.
    currency !== 'TWD' && available,
    minimum && maximum && `${limitText(minimum)} ≤ ${text} ≤ ${limitText(maximum)}`,
  ].filter((tip) => typeof tip === 'string');
}
