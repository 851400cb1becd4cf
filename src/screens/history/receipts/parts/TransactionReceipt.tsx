import { MComboRow, Separator } from 'kestrova-native-ui';
import { isFiat } from '@/api/currency';
import { useTranslate } from '@/services/i18n';
import { FreeTransfer } from '@/widgets/orders/FreeTransfer';
import { TotalRow } from '@/widgets/orders/TotalRow';
import type { Transaction } from '../documents';
import { describeTransaction } from '../transactions';
import { AmountLine, ReceiptHead } from './ReceiptHead';
import { BankNumberRow, NumberRow, TimeRow } from './ReceiptRows';

type TransactionReceiptProps = {
  transaction: Transaction;
  /** The reward of a code that was redeemed just now. */
  isRedemptionSuccessful: boolean;
};

export function TransactionReceipt({
  transaction,
  isRedemptionSuccessful,
}: TransactionReceiptProps) {
  const t = useTranslate();
  const { status, createdAt, updatedAt, baseAmount } = transaction;
  const told = describeTransaction(t, transaction);
  const { side, parts, payout, chain } = told;
  const party = !!told.party && (
    <MComboRow label={t(side === 'receive' ? 'history:from' : 'history:to')} value={told.party} />
  );
  return (
    <>
      <ReceiptHead
        status={status}
        title={told.title}
        badge={isRedemptionSuccessful && t('redemption:redemption_successful')}
      />
      <AmountLine side={side} amount={told.total} />
      {(side !== 'send' || !parts) && <Separator />}
      {parts && (
        <>
          <MComboRow label={t('transaction:actual_amount')} value={parts.actual} />
          <Separator />
          <MComboRow label={t('transaction:fee')} value={parts.fee} />
        </>
      )}
      {told.depositTo && <MComboRow label={t('history:deposit_to')} value={told.depositTo} />}
      {!payout && party}
      {told.isFree && <FreeTransfer hEnd />}
      <TimeRow label={t('transaction:created_time')} time={createdAt} />
      {!isFiat(baseAmount?.currency ?? '') && (
        <TimeRow label={t('trade:updated_time')} time={updatedAt} />
      )}
      {payout && (
        <>
          {party}
          {payout.fee && <MComboRow label={t('transaction:fee')} value={payout.fee} />}
          <TotalRow title={t('order:total_amount')} total={payout.total} />
        </>
      )}
      {!!told.note && <MComboRow label={t(told.noteLabel)} value={told.note} />}
      {chain && (
        <NumberRow label="transaction:transaction_id" number={chain.txid} url={chain.url} />
      )}
      {told.bankNumber && <BankNumberRow number={told.bankNumber} />}
    </>
  );
}
