import { UNKNOWN } from 'kestrova-native-ui';
import { MAXIMUM_PRECISION } from '@/api/currency';
import { exactText } from '@/api/money/amountText';
import { gainOf, hasFixedGain, leastRate, rateText } from '@/api/money/lending';
import { hasText, type Translate } from '@/services/i18n';
import type { HistoryItemProps } from '@/widgets/history/HistoryItem';
import { outcomeOf } from '@/widgets/history/outcomes';
import { secondText } from '@/widgets/history/times';
import { shownState } from '../../rules/lending';
import type { Subscription } from '../operations';

export function subscriptionItem(t: Translate, subscription: Subscription): HistoryItemProps {
  const { amount, lendingProduct: product } = subscription;
  const currency = product?.currency ?? '';
  const shown = shownState(subscription);
  const status = `yield:yield_status_title.row.${shown}`;
  return {
    time: `${secondText(product?.runningAt)} - ${secondText(product?.endedAt)}`,
    coin: currency,
    title: `${product?.name ?? UNKNOWN} (${rateText(product ?? {})})`,
    amount: `${exactText(amount)} ${currency}`,
    status: hasText(status) ? t(status) : shown,
    outcome: outcomeOf(shown),
    detail: !!product && hasFixedGain(product) && gainText(t, subscription, product),
    accessoryType: 'disclosureIndicator',
    allowFontScaling: false,
  };
}

type Product = NonNullable<Subscription['lendingProduct']>;

/** What it brings at the lowest rate, whatever the rate has turned out to be. */
function gainText(t: Translate, { state, amount }: Subscription, product: Product) {
  const { days, currency } = product;
  const gain = gainOf(amount, leastRate(product), days);
  const label = t(state === 'settled' ? 'yield:gain' : 'yield:expected_gain');
  return !gain.isNaN() && `${label} ${gain.toFormat(MAXIMUM_PRECISION)} ${currency ?? ''}`;
}
