export { PendingOrderScreen } from './PendingOrderScreen';
export { TradeDetailScreen } from './TradeDetailScreen';
export { TradeScreen } from './TradeScreen';
