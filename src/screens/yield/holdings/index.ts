export { AssetLendingScreen } from './AssetLendingScreen';
