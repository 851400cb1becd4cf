import { LoadingList, Receipt, useTheme } from 'kestrova-native-ui';
import { StyleSheet } from 'react-native';
import type { Order, Transaction } from '../documents';
import { OrderReceipt } from './OrderReceipt';
import { ReceiptNotices } from './ReceiptNotices';
import { TransactionReceipt } from './TransactionReceipt';

type HistoryReceiptProps = {
  order?: Order | null;
  transaction?: Transaction | null;
  showTransferFee?: boolean;
  isRedemptionSuccessful?: boolean;
};

/** The receipt of an order or of a transaction, whichever is given, and what there is to say about it. */
export function HistoryReceipt({
  order,
  transaction,
  showTransferFee = false,
  isRedemptionSuccessful = false,
}: HistoryReceiptProps) {
  const { palette } = useTheme();
  return (
    <>
      <Receipt backgroundColor={palette.secondaryBgColor} style={styles.receipt}>
        {order && <OrderReceipt order={order} showTransferFee={showTransferFee} />}
        {transaction && (
          <TransactionReceipt
            transaction={transaction}
            isRedemptionSuccessful={isRedemptionSuccessful}
          />
        )}
        {!order && !transaction && <LoadingList />}
      </Receipt>
      <ReceiptNotices order={order ?? undefined} isRedemptionSuccessful={isRedemptionSuccessful} />
    </>
  );
}

const styles = StyleSheet.create({ receipt: { padding: 16 } });
