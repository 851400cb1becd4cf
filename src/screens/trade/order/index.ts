export { TradeDetailScreen } from './TradeDetailScreen';
export { TradeScreen } from './TradeScreen';
