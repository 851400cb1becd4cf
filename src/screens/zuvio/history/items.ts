import { UNKNOWN } from 'kestrova-native-ui';
import { exactText } from '@/api/money/amountText';
import { hasText, type Translate } from '@/services/i18n';
import { outcomeOf } from '@/widgets/history/outcomes';
import type { HistoryItemProps } from '@/widgets/history/HistoryItem';
import { minuteText } from '@/widgets/history/times';
import { payeeOf } from '../rules';
import type { Collection, Payment } from './operations';

/** The server may know more states than the app. */
export const stateText = (t: Translate, state: string | null | undefined) => {
  const key = `zuvio:status.${state}`;
  return hasText(key) ? t(key) : (state ?? UNKNOWN);
};

const common = (t: Translate, { state, amount, createdAt }: Payment | Collection) => ({
  time: minuteText(createdAt),
  amount: exactText(amount),
  status: stateText(t, state),
  outcome: outcomeOf(state),
  isDimmed: outcomeOf(state) === 'error',
  accessoryType: 'disclosureIndicator' as const,
});

export const paymentItem = (t: Translate, payment: Payment): HistoryItemProps => ({
  ...common(t, payment),
  side: 'pay',
  title: t('zuvio:history.paid', { currency: payment.currency ?? '' }),
  detail: t('zuvio:history.to', { payTo: payeeOf(payment) }),
});

export const collectionItem = (t: Translate, collection: Collection): HistoryItemProps => ({
  ...common(t, collection),
  side: 'collect',
  title: t('zuvio:history.collected', { currency: collection.currency ?? '' }),
  detail:
    !!collection.customerMember &&
    t('zuvio:history.from', { customerMember: collection.customerMember }),
});
