import { lazy } from 'react';

export { LandingScreen } from './LandingScreen';
export { MarketDesktopScreen } from './MarketDesktopScreen';
export { MarketDetailScreen } from './MarketDetailScreen';
export { MarketScreen } from './MarketScreen';

/** Loads when it is opened, and with it the lists that the first page does without. */
export const MarketEditScreen = lazy(async () => ({
  default: (await import('./MarketEditScreen')).MarketEditScreen,
}));
