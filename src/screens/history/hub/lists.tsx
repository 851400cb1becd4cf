import { NavigationService } from '@/services/navigation';
import { HistoryList } from '@/widgets/history/HistoryList';
import {
  getNftOrders,
  getNftTransactions,
  getOrders,
  getStakes,
  getSubscriptions,
  getTransactions,
} from './operations';
import { subscriptionItem } from './items/lending';
import { nftOrderItem, nftTransactionItem } from './items/nfts';
import { orderItem } from './items/orders';
import { stakeItem } from './items/stakes';
import { isHeld, transactionItem } from './items/transactions';
import { CancelWithdrawalButton } from './parts/CancelWithdrawalButton';
import { TokenOrNft } from './parts/TokenOrNft';

const { navigate } = NavigationService;

const HistoryTokenOrderScreen = () => (
  <HistoryList
    pages={getOrders('HistoryTokenOrderScreen')}
    itemOf={orderItem}
    onPress={({ id }) => navigate('HistoryTokenOrderDetail', { orderId: id })}
    // An order may have been discarded, or paid, in the meantime.
    reloadsOnReturn
  />
);

const HistoryNftOrderScreen = () => (
  <HistoryList
    pages={getNftOrders('HistoryNftOrderScreen')}
    itemOf={nftOrderItem}
    onPress={({ id }) => navigate('HistoryNftOrderDetail', { transactionId: id })}
  />
);

const HistoryTokenTransactionScreen = () => (
  <HistoryList
    pages={getTransactions('HistoryTokenTransactionScreen')}
    itemOf={transactionItem}
    onPress={({ id }) => navigate('HistoryTokenTransactionDetail', { transactionId: id })}
    renderAction={(transaction, reload) =>
      isHeld(transaction) && <CancelWithdrawalButton id={transaction.id} onAnswered={reload} />
    }
  />
);

const HistoryNftTransactionScreen = () => (
  <HistoryList
    pages={getNftTransactions('HistoryNftTransactionScreen')}
    itemOf={nftTransactionItem}
    onPress={({ id }) => navigate('HistoryNftTransactionDetail', { transactionId: id })}
  />
);

export const HistoryLendingScreen = () => (
  <HistoryList
    pages={getSubscriptions('HistoryLendingScreen')}
    itemOf={subscriptionItem}
    onPress={({ id }) => navigate('HistoryLendingDetail', { subscriptionId: id })}
  />
);

export const HistoryStakeScreen = () => (
  <HistoryList pages={getStakes('HistoryStakeScreen')} itemOf={stakeItem} />
);

export const HistoryOrderScreen = () => (
  <TokenOrNft
    names="history:orders_tabs"
    token={<HistoryTokenOrderScreen />}
    nft={<HistoryNftOrderScreen />}
  />
);

export const HistoryTransactionScreen = () => (
  <TokenOrNft
    names="history:transactions_tabs"
    token={<HistoryTokenTransactionScreen />}
    nft={<HistoryNftTransactionScreen />}
  />
);
