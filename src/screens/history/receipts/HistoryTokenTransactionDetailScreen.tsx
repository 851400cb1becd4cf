import type { ScreenProps } from '@/services/routes';
import { ReceiptScreen } from '@/widgets/history/ReceiptScreen';
import { Screen } from '@/widgets/page/Screen';
import { useTransaction } from './operations';
import { HistoryReceipt } from './parts/HistoryReceipt';

type Props = ScreenProps<'HistoryTokenTransactionDetail' | 'HistoryTokenTransactionDetailModal'>;

/** The receipt of coins or money that came in or went out. Whoever has just received them hands the record over. */
export function HistoryTokenTransactionDetailScreen({ route: { params } }: Props) {
  const { transactionId, targetTransaction, isRedemptionSuccessful } = params;
  if (!targetTransaction) return <FetchedTransaction id={transactionId} />;
  return (
    <Screen>
      <HistoryReceipt
        transaction={targetTransaction}
        isRedemptionSuccessful={isRedemptionSuccessful}
      />
    </Screen>
  );
}

const FetchedTransaction = ({ id }: { id: string }) => (
  <ReceiptScreen
    query={useTransaction('HistoryTokenTransactionDetailScreen', { transactionId: id })}
  >
    {(transaction) => <HistoryReceipt transaction={transaction} />}
  </ReceiptScreen>
);
