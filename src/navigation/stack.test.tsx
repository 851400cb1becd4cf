import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createStaticNavigation } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { NavigationService } from '@/services/navigation';
import { tab } from './stack';

const { back, getActivePageName, navigate, navigationRef } = NavigationService;
const Page = () => null;

const Navigation = createStaticNavigation(
  createBottomTabNavigator({
    screens: {
      MarketTab: Page,
      ProfileTab: tab<'ProfileTab'>('Profile', {
        Profile: { screen: Page },
        ContactUs: { screen: Page },
        TwoFactorSetting: { screen: Page },
      } as never),
    },
  }),
);

test('the first page of a tab lies beneath what something else opens in it', async () => {
  // The pages' movements are of no interest.
  jest.useFakeTimers();
  await render(<Navigation ref={navigationRef} />);
  await act(() => navigate('ProfileTab', { screen: 'TwoFactorSetting' }));
  expect(getActivePageName()).toBe('TwoFactorSetting');
  await act(() => navigate('ProfileTab', { screen: 'ContactUs' }));
  await act(back);
  await act(back);
  expect(getActivePageName()).toBe('Profile');
});
