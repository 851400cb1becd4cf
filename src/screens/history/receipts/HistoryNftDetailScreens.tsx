import type { ScreenProps } from '@/services/routes';
import { ReceiptScreen } from '@/widgets/history/ReceiptScreen';
import { useNftOrder, useNftTransaction } from './operations';
import { HistoryNftReceipt } from './parts/HistoryNftReceipt';
import { describeOrder, describeTransfer } from './rules/nfts';

type Order = ScreenProps<'HistoryNftOrderDetail' | 'HistoryNftOrderDetailModal'>;
type Transfer = ScreenProps<'HistoryNftTransactionDetail' | 'HistoryNftTransactionDetailModal'>;

export const HistoryNftOrderDetailScreen = ({ route }: Order) => (
  <ReceiptScreen
    query={useNftOrder('HistoryNftOrderDetailScreen', { id: route.params.transactionId })}
  >
    {(order) => <HistoryNftReceipt nft={describeOrder(order)} />}
  </ReceiptScreen>
);

export const HistoryNftTransactionDetailScreen = ({ route }: Transfer) => (
  <ReceiptScreen
    query={useNftTransaction('HistoryNftTransactionDetailScreen', {
      id: route.params.transactionId,
    })}
  >
    {(transfer) => <HistoryNftReceipt nft={describeTransfer(transfer)} />}
  </ReceiptScreen>
);
