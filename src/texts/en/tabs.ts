/**
 * Labels the tabs in English; `asset` appears as “Wallet”.
 */
export const tabs = {
  market: 'Market',
  yield: 'Yield',
  nft: 'NFT',
  asset: 'Wallet',
  profile: 'Profile',
};
