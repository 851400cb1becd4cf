import { MComboRow, Separator } from 'kestrova-native-ui';
import { amountText } from '@/api/money/amountText';
import { useTranslate } from '@/services/i18n';
import { ReceiptCard } from '@/widgets/history/ReceiptCard';
import { AmountLine, ReceiptHead } from '@/widgets/history/ReceiptHead';
import { TimeRow } from '@/widgets/history/ReceiptRows';
import { netAmount, PAYMENT_STATE } from '../../rules';
import type { Transaction } from '../operations';
import { stateText } from '../items';

export function AgentReceipt({ transaction }: { transaction: Transaction }) {
  const t = useTranslate();
  const { id, state, amount, currency, fee, feeCurrency, customerMember } = transaction;
  const { createdAt, updatedAt, paidAt } = transaction;
  return (
    <ReceiptCard>
      <ReceiptHead status={state} title={stateText(t, state)} />
      <AmountLine side="collect" amount={amountText(amount, currency)} />
      <Separator />
      <MComboRow label={t('zuvio:history.pay_amount')} value={amountText(amount, currency)} />
      <MComboRow label={t('zuvio:history.fee')} value={amountText(fee, feeCurrency)} />
      <MComboRow
        label={t('zuvio:history.net_amount')}
        value={amountText(netAmount(amount, fee), currency)}
      />
      <Separator />
      {!!customerMember && <MComboRow label={t('zuvio:history.paid_by')} value={customerMember} />}
      <MComboRow label={t('zuvio:history.order_number')} value={id} />
      <TimeRow label={t('zuvio:history.payment_time')} time={paidAt} />
      {state !== PAYMENT_STATE.CUSTOMER_PAID && (
        <TimeRow label={t('zuvio:history.order_time')} time={createdAt} />
      )}
      <TimeRow label={t('zuvio:history.update_time')} time={updatedAt} />
    </ReceiptCard>
  );
}
