import { Alert, MComboRow, readNumber, Separator } from 'kestrova-native-ui';
import { amountText } from '@/api/money/amountText';
import { useTranslate } from '@/services/i18n';
import { ReceiptCard } from '@/widgets/history/ReceiptCard';
import { AmountLine, ReceiptHead } from '@/widgets/history/ReceiptHead';
import { TimeRow } from '@/widgets/history/ReceiptRows';
import { ContactUs } from '@/widgets/links/ContactUs';
import { payeeOf, PAYMENT_STATE } from '../../rules';
import type { Transaction } from '../operations';
import { stateText } from '../items';

export function CustomerReceipt({ transaction }: { transaction: Transaction }) {
  const t = useTranslate();
  const { id, state, amount, rebate, rebateCurrency, createdAt, updatedAt, paidAt } = transaction;
  const currency = transaction.currency ?? '';
  const isPending = state === PAYMENT_STATE.PENDING;
  return (
    <>
      <ReceiptCard>
        <ReceiptHead
          status={state}
          title={stateText(t, state)}
          badge={isPending && t('zuvio:history.order_established')}
        />
        <AmountLine side="pay" amount={amountText(amount, currency)} />
        <Separator />
        <MComboRow label={t('zuvio:history.pay_to')} value={payeeOf(transaction)} />
        <MComboRow label={t('zuvio:history.order_number')} value={id} />
        <MComboRow
          label={t('zuvio:history.payment_method')}
          value={t('trade:currency_balance', { currency })}
        />
        {!isPending && <TimeRow label={t('zuvio:history.payment_time')} time={paidAt} />}
        {state !== PAYMENT_STATE.CUSTOMER_PAID && (
          <TimeRow label={t('zuvio:history.order_time')} time={createdAt} />
        )}
        <TimeRow label={t('zuvio:history.update_time')} time={updatedAt} />
        {!isPending && readNumber(rebate)?.isZero() === false && (
          <MComboRow
            label={t('zuvio:history.reward')}
            value={amountText(rebate, rebateCurrency)}
            onLabelPress={() => Alert.alert('', t('zuvio:history.reward_tip'))}
          />
        )}
      </ReceiptCard>
      <ContactUs />
    </>
  );
}
