import { BigNumber, formatDecimal } from 'kestrova-native-ui';
import { amountText } from '@/api/money/amountText';
import { isFiat, MAXIMUM_PRECISION } from '@/api/currency';
import { LOADING_PLACEHOLDER } from '@/api/money/hidden';
import { UNLIMITED, type OrderSide } from '@/api/money/orders';
import type { Translate } from '@/services/i18n';
import type { Bound } from '@/widgets/orders/amountCheck';
import type { Limit, Traded } from './market';

type Market = {
  side: OrderSide;
  /** Comes with the price. Its balance is that of the coin when the coin is sold. */
  asset: { balance: string | null | undefined } | null | undefined;
  minimum: Limit;
  maximum: Limit;
};

/** What the volume of an order has to keep to. Whether a buyer can pay for it is another question. */
export const boundsOf = ({ side, asset, minimum, maximum }: Market): Bound[] => [
  {
    most: side === 'sell' ? asset?.balance : UNLIMITED,
    refusal: 'trade:available_amount_alert',
  },
  { least: minimum?.value, unit: minimum?.currency, refusal: 'trade:min_order_limit_alert' },
  { most: maximum?.value, unit: maximum?.currency, refusal: 'trade:max_order_limit_alert' },
];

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
    minimum &&
      maximum &&
      `${amountText(minimum.value, minimum.currency)} ≤ ${text} ≤ ${amountText(maximum.value, maximum.currency)}`,
  ].filter((tip) => typeof tip === 'string');
}
