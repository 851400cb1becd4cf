export { Amount } from './Amount';
export { amountEntry, trimPoint } from './amountEntry';
export { AnimatedNumber } from './AnimatedNumber';
export { BigNumber } from './decimal';
export {
  ceilN,
  floorN,
  formatDecimal,
  getFractionDigits,
  readNumber,
  removeTrailingZeros,
  UNKNOWN,
  type MaybeText,
} from './decimalText';
export { MAssetDashboard } from './charts/MAssetDashboard';
export { QoxCurrencyText } from './QoxCurrencyText';
export { addSpaceEveryCount, capitalizeFirstLetter } from './text';
