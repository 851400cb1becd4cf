export { AssetNftScreen } from './AssetNftScreen';
export { AvatarSelectionScreen } from './AvatarSelectionScreen';
export { CollectibleSelectionScreen } from './CollectibleSelectionScreen';
export { NftDetailScreen } from './NftDetailScreen';
export { ProtocolSelectionScreen } from './ProtocolSelectionScreen';
