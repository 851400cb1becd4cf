import { UNKNOWN } from 'kestrova-native-ui';
import { hasFailed } from '@/api/client/partialResultLink';
import type { Translate } from '@/services/i18n';
import type { HistoryItemProps } from '@/widgets/history/HistoryItem';
import { outcomeOf } from '@/widgets/history/outcomes';
import { minuteText } from '@/widgets/history/times';
import { amountOf } from '@/widgets/orders/amounts';
import { hasTransferFee, settledAmount } from '../../rules/orders';
import { statusText } from '../../rules/status';
import type { Order } from '../operations';

export function orderItem(t: Translate, order: Order): HistoryItemProps {
  const { type, status, baseAmount, source, createdAt } = order;
  const isSell = type === 'SELL';
  const isSideKnown = !hasFailed(order, 'type');
  const outcome = outcomeOf(status);
  const name = baseAmount?.currency ?? '';
  const settled = settledAmount(order, hasTransferFee(order, order.account));
  return {
    side: isSideKnown ? (isSell ? 'sell' : 'buy') : undefined,
    label: source === 'RecurringRequest' && t('history:label.recurring_order'),
    time: minuteText(createdAt),
    title: isSideKnown ? t(isSell ? 'history:sold' : 'history:bought', { name }) : name,
    amount: amountOf(baseAmount).toString(),
    status: statusText(t, isSell && status === 'PENDING' ? 'SELL_PENDING' : status),
    outcome,
    // Nothing has been paid out, or in, until the order is settled.
    detail: outcome !== 'warning' && (settled?.toStringWithUnit() ?? UNKNOWN),
    isDimmed: outcome === 'error',
  };
}
