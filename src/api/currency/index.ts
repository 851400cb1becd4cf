export { CURRENCY_NAME_KEY, EXPLORER_URL, SMART_CONTRACT_ERC20 } from './currencies';
export * from './fiat';
export * from './precision';

/** The coin that a screen shows when it is opened without one. */
export const DEFAULT_CURRENCY = 'BTC';

/** Colours of the portfolio chart's slices, in order. */
export const PIE_COLOR = ['#EC521D', '#FBB063', '#5EB1BF', '#06908F'] as const;
