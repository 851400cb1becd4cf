export { CreateRecurringOrderScreen } from './CreateRecurringOrderScreen';
export { PreviewRecurringOrderScreen } from './PreviewRecurringOrderScreen';
export { RecurringOrderDetailScreen } from './RecurringOrderDetailScreen';
export { RecurringOrderLogsScreen } from './RecurringOrderLogsScreen';
export { RecurringRequestsScreen } from './RecurringRequestsScreen';
