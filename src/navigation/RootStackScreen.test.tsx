import { act, render } from '@testing-library/react-native';
import { Analytics } from '@/services/analytics';
import { addBreadcrumb } from '@/services/errorReports';
import { NavigationService } from '@/services/navigation';
import { RootStackScreen } from './RootStackScreen';

jest.mock('@/services/errorReports', () => ({
  addBreadcrumb: jest.fn(),
  traceNavigation: () => {},
}));
jest.mock('./RootStack', () => {
  const { createStackNavigator } = jest.requireActual('@react-navigation/stack');
  const Page = () => null;
  const screens = { Market: Page, MarketDetail: Page, ResetPasswordModal: Page };
  return { RootStack: createStackNavigator({ screens }) };
});

const hitPage = jest.spyOn(Analytics, 'hitPage').mockReturnValue(undefined);
const go = (name: string, params?: object) =>
  act(() => (NavigationService.navigate as (name: string, params?: object) => void)(name, params));

test('each change of the page is told once, without its secrets', async () => {
  // The pages' movements are of no interest.
  jest.useFakeTimers();
  await render(<RootStackScreen />);
  await go('MarketDetail', { currency: 'BTC' });
  await go('MarketDetail', { currency: 'ETH' });
  await go('ResetPasswordModal', { reset_password_token: 'T' });
  await act(NavigationService.back);

  const names = ['Market', 'MarketDetail', 'ResetPasswordModal', 'MarketDetail'];
  expect(hitPage.mock.calls.map(([{ pageName }]) => pageName)).toEqual(names);
  expect(
    jest.mocked(addBreadcrumb).mock.calls.map(([{ message, data }]) => [message, data]),
  ).toEqual([
    ['navigate from "" to "Market"', {}],
    ['navigate from "Market" to "MarketDetail"', { currency: 'BTC' }],
    ['navigate from "MarketDetail" to "ResetPasswordModal"', {}],
    ['navigate from "ResetPasswordModal" to "MarketDetail"', { currency: 'ETH' }],
  ]);
});
