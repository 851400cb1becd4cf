/*
 * Sets up the decimal arithmetic and the shape of amounts.
 */
import BigNumber from 'bignumber.js';

/**
 * Writes small values out: 0.00000001 instead of 1e-8.
 */
export const Decimal = BigNumber.clone({
  DECIMAL_PLACES: 20,
  ROUNDING_MODE: BigNumber.ROUND_HALF_UP,
  EXPONENTIAL_AT: 1e9,
});

/** Decimals of an amount that is traded. */
export const precisionOf = (currency: string) => ({ TWD: 0, USD: 2 })[currency] ?? 8;

export const amount = (currency: string, value: string) => ({
  value,
  currency,
  precision: precisionOf(currency),
});
