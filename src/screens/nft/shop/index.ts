export { NftMarketBuyConfirmationScreen } from './NftMarketBuyConfirmationScreen';
export { NftMarketCollectionScreen } from './NftMarketCollectionScreen';
export { NftMarketDetailScreen } from './NftMarketDetailScreen';
export { NftMarketScreen } from './NftMarketScreen';
