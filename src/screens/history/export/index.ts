export { ExportTransactionHistoryScreen } from './ExportTransactionHistoryScreen';
