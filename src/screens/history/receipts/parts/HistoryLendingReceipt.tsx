import { formatDecimal, MComboRow, readNumber, Separator, Text, UNKNOWN } from 'kestrova-native-ui';
import { MAXIMUM_PRECISION } from '@/api/currency';
import { amountText } from '@/api/money/amountText';
import { hasFixedGain, rateText } from '@/api/money/lending';
import { hasText, useTranslate } from '@/services/i18n';
import { ReceiptCard } from '@/widgets/history/ReceiptCard';
import { AmountLine, ReceiptHead } from '@/widgets/history/ReceiptHead';
import { TimeRow } from '@/widgets/history/ReceiptRows';
import { isWaiting, shownState } from '../../rules/lending';
import type { Subscription } from '../operations';

export function HistoryLendingReceipt({ subscription }: { subscription: Subscription }) {
  const t = useTranslate();
  const { state, amount, lentAt, interestAmount, lendingProduct } = subscription;
  const product = lendingProduct ?? undefined;
  const shown = shownState(subscription);
  const title = `yield:yield_status_title.receipt.${shown}`;
  const isFixed = hasFixedGain(product ?? {});
  const gain = interestAmount ? formatDecimal(interestAmount, MAXIMUM_PRECISION) : UNKNOWN;
  return (
    <ReceiptCard>
      <ReceiptHead
        status={shown}
        title={hasText(title) ? t(title) : shown}
        badge={isWaiting(subscription) && t('yield:subscribe_successful')}
      />
      <AmountLine side="yield" amount={amountText(amount, product?.currency)} />
      <Separator />
      <MComboRow label={t('yield:detail.order_number')} value={product?.id} />
      <MComboRow
        label={t(
          isFixed ? 'yield:detail.annualized_return' : 'yield:detail.estimate_annualized_return',
        )}
        value={rateText(product ?? {})}
      />
      <MComboRow
        label={t('yield:duration')}
        value={`${product?.days ?? UNKNOWN}${t('yield:days')}`}
      />
      <TimeRow label={t('yield:detail.order_time')} time={lentAt} />
      <TimeRow label={t('yield:detail.start_time')} time={product?.runningAt} />
      <TimeRow label={t('yield:detail.maturity_time')} time={product?.endedAt} />
      {isFixed && (
        <MComboRow
          label={t(state === 'settled' ? 'yield:gain' : 'yield:expected_gain')}
          labelStyle={{ textTransform: 'capitalize' }}
          value={`${gain} ${product?.currency ?? ''}`}
        />
      )}
      {readNumber(product?.stakingAmount)?.gt(0) && (
        <MComboRow
          label={t('yield:detail.label')}
          value={t('yield:detail.label_type.qox_staking')}
        />
      )}
      <Separator variant="narrow" />
      <Text size="small" tone="accent">
        {t('yield:detail.tip')}
      </Text>
    </ReceiptCard>
  );
}
