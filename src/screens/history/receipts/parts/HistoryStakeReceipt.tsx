import { MComboRow, Separator, Text, UNKNOWN } from 'kestrova-native-ui';
import { exactText } from '@/api/money/amountText';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { ReceiptCard } from '@/widgets/history/ReceiptCard';
import { AmountLine, ReceiptHead } from '@/widgets/history/ReceiptHead';
import { TimeRow } from '@/widgets/history/ReceiptRows';
import type { Stake } from '@/widgets/staking/stake';
import { boostText } from '../../rules/stakes';

export function HistoryStakeReceipt({ stake }: { stake: Stake }) {
  const t = useTranslate();
  const { amount, createdAt, agedDays, agingBoost } = stake;
  const boost = t('stake:detail.ageing_boost');
  return (
    <ReceiptCard>
      <ReceiptHead status="SUBMITTED" title={t('stake:staked_successfully')} />
      <AmountLine side="stake" amount={`${exactText(amount)} QOX`} />
      <Separator />
      <TimeRow label={t('stake:detail.created_time')} time={createdAt} />
      <MComboRow label={t('stake:aged_days')} value={`${agedDays ?? UNKNOWN}${t('stake:days')}`} />
      <MComboRow
        label={boost}
        value={`${boostText(agingBoost)}%`}
        onLabelPress={() =>
          NavigationService.navigateWebView(boost, t('stake:ageing_boost_faq_url'))
        }
      />
      <Text size="small">{t('stake:detail.label')}</Text>
      <Separator variant="narrow" />
      <Text size="small">{t('stake:detail.tip')}</Text>
    </ReceiptCard>
  );
}
