export { MarketDetailScreen } from './MarketDetailScreen';
export { MarketScreen } from './MarketScreen';
