import type { Flow } from '@/services/routes';
import { BottomTab } from './BottomTab';
import { auth } from './routes/auth';
import { common } from './routes/common';
import { gallery } from './routes/gallery';
import { history } from './routes/history';
import { kyc } from './routes/kyc';
import { market } from './routes/market';
import { nft } from './routes/nft';
import { profile } from './routes/profile';
import { trade } from './routes/trade';
import { wallet } from './routes/wallet';
import { earning } from './routes/yield';
import { zuvio } from './routes/zuvio';
import { stack } from './stack';

declare module '@/services/routes' {
  interface Screens {
    BottomTab: Flow<
      'Landing' | 'MarketTab' | 'YieldTab' | 'NftMarketTab' | 'AssetTab' | 'ProfileTab'
    >;
  }
}

/** Everything that a user sees: the tabs, and what opens above them. Of the paths that fit a link, the first counts. */
export const RootStack = stack(
  {
    BottomTab: { screen: BottomTab, options: { headerShown: false } },
    ...auth,
    ...market,
    ...common,
    ...trade,
    ...wallet,
    ...nft,
    ...earning,
    ...history,
    ...kyc,
    ...profile,
    ...zuvio,
    ...gallery,
  },
  { opensAbove: true },
);
