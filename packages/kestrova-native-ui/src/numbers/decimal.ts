import { BigNumber } from 'bignumber.js';

// Text that is no number gives NaN, which passes no comparison; by default the library would throw, while drawing.
BigNumber.config({
  DECIMAL_PLACES: 20,
  ROUNDING_MODE: BigNumber.ROUND_HALF_UP,
  EXPONENTIAL_AT: 1e9,
  STRICT: false,
});

export { BigNumber };
