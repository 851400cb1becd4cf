export { AssetDetailScreen } from './AssetDetailScreen';
export { AssetScreen } from './AssetScreen';
export { AssetSpotScreen } from './AssetSpotScreen';
export { TotalBalance } from './parts/TotalBalance';
