import type { FiatCurrency } from '@/api/currency';
import { DEVICE_LAYOUT } from 'kestrova-native-ui';
import { marketHeader, MarketScreen } from '@/screens/market/MarketScreen';
import type { Flow } from '@/services/routes';
import { coin, text } from '../address';
import { page } from '../page';
import { flow, tab, type Rows } from '../stack';
import { search } from './common';

declare module '@/services/routes' {
  interface Screens {
    Landing: undefined;
    MarketTab: Flow<'Market' | 'MarketDetail' | 'MarketEdit' | 'Search'>;
    Market: { currency?: string } | undefined;
    MarketDetail: { currency: string; oneDayTrendColor?: string };
    MarketEdit: undefined;
    PriceAlertModal: Flow<'PriceAlert' | 'AllPriceAlert'>;
    /** The values of an alert that is to be changed; of a new one only the coin. */
    PriceAlert:
      | {
          id?: string;
          currency?: string;
          price?: string;
          type?: 'BUY' | 'SELL';
          fiatCurrency?: FiatCurrency;
        }
      | undefined;
    AllPriceAlert: undefined;
  }
}

/** A wide web page shows the list and the detail side by side. */
const onOnePage = !DEVICE_LAYOUT.isMobile && !DEVICE_LAYOUT.isTabletApp;

const MarketDesktopScreen = page(
  () => import('@/screens/market/MarketDesktopScreen'),
  'MarketDesktopScreen',
);

export const MarketTab = tab<'MarketTab'>(onOnePage ? undefined : 'Market', {
  Market: {
    // The one screen in the first load: what most visitors see first.
    screen: onOnePage ? MarketDesktopScreen : MarketScreen,
    path: 'market',
    address: { currency: coin },
    title: 'tabs:market',
    options: onOnePage ? undefined : marketHeader,
  },
  MarketDetail: {
    screen: onOnePage
      ? MarketDesktopScreen
      : page(() => import('@/screens/market/MarketDetailScreen'), 'MarketDetailScreen'),
    path: 'market/:currency',
    address: { oneDayTrendColor: text },
  },
  MarketEdit: {
    screen: page(() => import('@/screens/market/MarketEditScreen'), 'MarketEditScreen'),
    path: 'market/edit',
    title: 'edit_market:edit_market_list',
  },
  Search: { ...search, path: 'market/search' },
});

export const LandingScreen = page(() => import('@/screens/market/LandingScreen'), 'LandingScreen');

const alerts = () => import('@/screens/market/alerts');

export const market: Rows<'PriceAlertModal'> = {
  PriceAlertModal: flow<'PriceAlertModal'>({
    PriceAlert: {
      screen: page(alerts, 'PriceAlertScreen'),
      title: 'price_alert:create',
      close: true,
    },
    AllPriceAlert: { screen: page(alerts, 'AllPriceAlertScreen') },
  }),
};
