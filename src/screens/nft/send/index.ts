export { NftContactAddScreen } from './NftContactAddScreen';
export { NftContactAddTwoFactorScreen } from './NftContactAddTwoFactorScreen';
export { NftContactScreen } from './NftContactScreen';
export { WithdrawNftDetailScreen } from './WithdrawNftDetailScreen';
