export { RedemptionScreen } from './RedemptionScreen';
