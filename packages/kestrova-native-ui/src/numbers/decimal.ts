import { BigNumber } from 'bignumber.js';

// Text that is no number gives NaN, which passes no comparison; by default the library would throw, while drawing.
BigNumber.config({
  DECIMAL_PLACES: 20,
  ROUNDING_MODE: BigNumber.ROUND_HALF_UP,
  // Never an exponent, and no number that would fill the memory when it is written out.
  EXPONENTIAL_AT: 1e9,
  RANGE: 1000,
  STRICT: false,
});

export { BigNumber };
