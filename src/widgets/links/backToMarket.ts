import { DEFAULT_CURRENCY } from '@/api/currency';
import { NavigationService } from '@/services/navigation';

export const backToMarket = () =>
  NavigationService.navigate('BottomTab', {
    screen: 'MarketTab',
    params: { screen: 'Market', params: { currency: DEFAULT_CURRENCY } },
  });
