import type { Texts } from '../texts';
import type { tabs as en } from '../en/tabs';

export const tabs: Texts<typeof en> = {
  market: '市場',
  yield: 'Ravilo',
  nft: 'NFT',
  asset: '錢包',
  profile: '我的',
};
