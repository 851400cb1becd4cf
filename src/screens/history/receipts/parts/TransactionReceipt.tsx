import { MComboRow, Separator } from 'kestrova-native-ui';
import { isFiat } from '@/api/currency';
import { useTranslate } from '@/services/i18n';
import { AmountLine, ReceiptHead } from '@/widgets/history/ReceiptHead';
import { BankNumberRow, NumberRow, TimeRow } from '@/widgets/history/ReceiptRows';
import { FreeTransfer } from '@/widgets/orders/FreeTransfer';
import { TotalRow } from '@/widgets/orders/TotalRow';
import type { Transaction } from '../operations';
import { describeTransaction } from '../rules/transactions';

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
  const receipt = describeTransaction(t, transaction);
  const { side, parts, payout, chain } = receipt;
  const party = !!receipt.party && (
    <MComboRow
      label={t(side === 'receive' ? 'history:from' : 'history:to')}
      value={receipt.party}
    />
  );
  return (
    <>
      <ReceiptHead
        status={status}
        title={receipt.title}
        badge={isRedemptionSuccessful && t('redemption:redemption_successful')}
      />
      <AmountLine side={side} amount={receipt.total} />
      {(side !== 'send' || !parts) && <Separator />}
      {parts && (
        <>
          <MComboRow label={t('transaction:actual_amount')} value={parts.actual} />
          <Separator />
          <MComboRow label={t('transaction:fee')} value={parts.fee} />
        </>
      )}
      {receipt.depositTo && <MComboRow label={t('history:deposit_to')} value={receipt.depositTo} />}
      {!payout && party}
      {receipt.isFree && <FreeTransfer hEnd />}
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
      {!!receipt.note && <MComboRow label={t(receipt.noteLabel)} value={receipt.note} />}
      {chain && (
        <NumberRow label="transaction:transaction_id" number={chain.txid} url={chain.url} />
      )}
      {receipt.bankNumber && <BankNumberRow number={receipt.bankNumber} />}
    </>
  );
}
