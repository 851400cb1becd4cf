import { ReceiptCard } from '@/widgets/history/ReceiptCard';
import type { Order, Transaction } from '../operations';
import { OrderReceipt } from './OrderReceipt';
import { ReceiptNotices } from './ReceiptNotices';
import { TransactionReceipt } from './TransactionReceipt';

type HistoryReceiptProps = {
  order?: Order;
  transaction?: Transaction;
  showTransferFee?: boolean;
  isRedemptionSuccessful?: boolean;
};

/** The receipt of an order or of a transaction, whichever is given, and what there is to say about it. */
export const HistoryReceipt = ({
  order,
  transaction,
  showTransferFee,
  isRedemptionSuccessful = false,
}: HistoryReceiptProps) => (
  <>
    <ReceiptCard>
      {order && <OrderReceipt order={order} showTransferFee={showTransferFee} />}
      {transaction && (
        <TransactionReceipt
          transaction={transaction}
          isRedemptionSuccessful={isRedemptionSuccessful}
        />
      )}
    </ReceiptCard>
    <ReceiptNotices order={order} isRedemptionSuccessful={isRedemptionSuccessful} />
  </>
);
