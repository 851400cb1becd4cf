import { BigNumber, formatDecimal } from 'kestrova-native-ui';

/** What the age of a stake adds to its weight, in percent. */
export const boostText = (agingBoost: string | null) =>
  formatDecimal(new BigNumber(agingBoost ?? NaN).times(100), 2);
