import { isFiat } from '@/api/currency';
import type { Translate } from '@/services/i18n';
import type { HistoryItemProps } from '@/widgets/history/HistoryItem';
import { outcomeOf } from '@/widgets/history/outcomes';
import { minuteText } from '@/widgets/history/times';
import { amountOf } from '@/widgets/orders/amounts';
import { statusText } from '../../rules/status';
import { isDeposit, kindOf } from '../../rules/transactions';
import type { Transaction } from '../operations';
import { shortAddress } from './shortAddress';

const TITLES = {
  receive: 'history:received',
  send: 'history:sent',
  withdraw: 'history:withdraw',
} as const;

/** Where it came from, or went to: the first of these that is known. */
function partyOf(t: Translate, { type, baseAmount, sender, recipient }: Transaction) {
  const kind = kindOf(type);
  const name = baseAmount?.currency ?? '';
  // Money that was transferred to us is told by the title.
  if (!kind || (type === 'EXTERNAL_RECEIVE' && isFiat(name))) return '';
  const isIncoming = kind.side === 'receive';
  const isFromBank = type === 'LINE_BANK_DEPOSIT';
  const parties = [
    !isFromBank && kind.place && t(kind.place),
    isIncoming ? sender?.email : recipient?.email || shortAddress(recipient?.address),
    type === 'EXTERNAL_RECEIVE' && t('history:external_address', { name }),
    !isFromBank && t('unknown'),
  ];
  return `${t(isIncoming ? 'history:from' : 'history:to')} ${parties.find(Boolean) || ''}`;
}

export function transactionItem(t: Translate, transaction: Transaction): HistoryItemProps {
  const { type, status, baseAmount, createdAt } = transaction;
  const side = kindOf(type)?.side;
  const name = baseAmount?.currency ?? '';
  const outcome = outcomeOf(status);
  const isMoneyIn = isFiat(name) && isDeposit(type);
  return {
    side,
    time: minuteText(createdAt),
    title: side ? t(isMoneyIn ? 'history:deposit' : TITLES[side], { name }) : '-',
    amount: amountOf(baseAmount).toString(),
    status: statusText(t, status),
    outcome,
    detail: (outcome !== 'warning' || type === 'LINE_BANK_DEPOSIT') && partyOf(t, transaction),
    isDimmed: outcome === 'error',
  };
}

/** Whether a withdrawal is being looked at by our staff, and can still be taken back. */
export const isHeld = ({ type, status }: Transaction) =>
  status === 'SUSPECT' && ['send', 'withdraw'].includes(kindOf(type)?.side ?? '');
