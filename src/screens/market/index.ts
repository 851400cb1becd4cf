export { LandingScreen } from './LandingScreen';
export { MarketDesktopScreen } from './MarketDesktopScreen';
export { MarketDetailScreen } from './MarketDetailScreen';
export { MarketEditScreen } from './MarketEditScreen';
export { MarketScreen } from './MarketScreen';
