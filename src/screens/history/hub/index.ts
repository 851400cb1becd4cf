export { HistoryScreen } from './HistoryScreen';
export {
  HistoryLendingScreen,
  HistoryOrderScreen,
  HistoryStakeScreen,
  HistoryTransactionScreen,
} from './lists';
