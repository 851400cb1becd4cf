import { exactText } from '@/api/money/lending';
import { hasText, type Translate } from '@/services/i18n';
import type { HistoryItemProps } from '@/widgets/history/HistoryItem';
import { secondText } from '@/widgets/history/times';
import { boostText } from '../../rules/stakes';
import type { Stake } from '../documents';
import type { Outcome } from './statuses';

const OUTCOMES: Record<string, Outcome> = {
  staked: 'success',
  submitting: 'warning',
  submitted: 'warning',
  suspect: 'warning',
  rejected: 'warning',
  unstaking: 'warning',
  expired: 'warning',
  unstaked: 'error',
};

export function stakeItem(t: Translate, stake: Stake): HistoryItemProps {
  const { state, amount, agedDays, agingBoost, createdAt } = stake;
  const status = `stake:status_title.${state}`;
  return {
    time: `${secondText(createdAt)} (${agedDays}${t('stake:days')})`,
    title: `QOX ${boostText(agingBoost)} %`,
    amount: `${exactText(amount)} QOX`,
    status: hasText(status) ? t(status) : '-',
    outcome: OUTCOMES[state ?? ''],
    allowFontScaling: false,
  };
}
