export { AllPriceAlertScreen } from './AllPriceAlertScreen';
export { PriceAlertScreen } from './PriceAlertScreen';
