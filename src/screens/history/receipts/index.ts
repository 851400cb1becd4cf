export { HistoryTokenOrderDetailScreen } from './HistoryTokenOrderDetailScreen';
