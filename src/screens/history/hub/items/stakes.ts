import { Amount } from 'kestrova-native-ui';
import { MAXIMUM_PRECISION } from '@/api/currency';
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
    amount: new Amount(amount ?? '0', 'QOX', MAXIMUM_PRECISION).toStringWithUnit(),
    status: hasText(status) ? t(status) : '-',
    outcome: OUTCOMES[state ?? ''],
    allowFontScaling: false,
  };
}
