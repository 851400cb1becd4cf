export {
  HistoryZuvioAgentPaymentTransactionDetailScreen,
  HistoryZuvioCustomerPaymentTransactionDetailScreen,
} from './detailScreens';
export { HistoryZuvioScreen } from './HistoryZuvioScreen';
