import { UNKNOWN } from 'kestrova-native-ui';
import { exactText } from '@/api/money/amountText';
import { hasText, type Translate } from '@/services/i18n';
import type { HistoryItemProps } from '@/widgets/history/HistoryItem';
import { outcomeOf } from '@/widgets/history/outcomes';
import { secondText } from '@/widgets/history/times';
import { boostText } from '../../rules/stakes';
import type { Stake } from '../operations';

export function stakeItem(t: Translate, stake: Stake): HistoryItemProps {
  const { state, amount, agedDays, agingBoost, createdAt } = stake;
  const status = `stake:status_title.${state}`;
  return {
    time: `${secondText(createdAt)} (${agedDays ?? UNKNOWN}${t('stake:days')})`,
    title: `QOX ${boostText(agingBoost)} %`,
    amount: `${exactText(amount)} QOX`,
    status: hasText(status) ? t(status) : '-',
    outcome: outcomeOf(state),
    allowFontScaling: false,
  };
}
