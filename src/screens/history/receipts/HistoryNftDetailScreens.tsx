import type { ScreenProps } from '@/services/routes';
import { ReceiptScreen } from '@/widgets/history/ReceiptScreen';
import { useNftOrder, useNftTransaction } from './documents';
import { HistoryNftReceipt } from './parts/HistoryNftReceipt';

type Order = ScreenProps<'HistoryNftOrderDetail' | 'HistoryNftOrderDetailModal'>;
type Transfer = ScreenProps<'HistoryNftTransactionDetail' | 'HistoryNftTransactionDetailModal'>;

export const HistoryNftOrderDetailScreen = ({ route }: Order) => (
  <ReceiptScreen
    query={useNftOrder('HistoryNftOrderDetailScreen', { id: route.params.transactionId })}
  >
    {(nft) => <HistoryNftReceipt nft={nft} />}
  </ReceiptScreen>
);

export const HistoryNftTransactionDetailScreen = ({ route }: Transfer) => (
  <ReceiptScreen
    query={useNftTransaction('HistoryNftTransactionDetailScreen', {
      id: route.params.transactionId,
    })}
  >
    {(nft) => <HistoryNftReceipt nft={nft} />}
  </ReceiptScreen>
);
