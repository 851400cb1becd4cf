export { HistoryLendingDetailScreen } from './HistoryLendingDetailScreen';
export {
  HistoryNftOrderDetailScreen,
  HistoryNftTransactionDetailScreen,
} from './HistoryNftDetailScreens';
export { HistoryStakeDetailScreen } from './HistoryStakeDetailScreen';
export { HistoryTokenOrderDetailScreen } from './HistoryTokenOrderDetailScreen';
export { HistoryTokenTransactionDetailScreen } from './HistoryTokenTransactionDetailScreen';
