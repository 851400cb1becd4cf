import { createStaticNavigation } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import { NavigationService } from '@/services/navigation';
import { openOrderReceipt } from './openOrderReceipt';

// Animations would outlive the test.
jest.useFakeTimers();

const Page = () => null;

const Navigation = createStaticNavigation(
  createStackNavigator({
    screens: {
      BottomTab: Page,
      PendingOrderModal: Page,
      HistoryModal: createStackNavigator({
        screens: { History: Page, HistoryTokenOrderDetail: Page },
      }),
      HistoryTokenOrderDetailModal: Page,
    },
  }),
);

type State = { routes: { name: string; state?: State }[] };

const names = (state: State): string[] =>
  state.routes.flatMap(({ name, state: child }) => (child ? names(child) : [name]));

const { navigate, navigationRef, getRootState } = NavigationService;
const openHistory = () => navigate('HistoryModal', { screen: 'History' });
const openOrder = () =>
  navigate('HistoryModal', { screen: 'HistoryTokenOrderDetail', params: { orderId: 'a' } });

test.each([
  ['the market', [], ['BottomTab']],
  ['the payment', [() => navigate('PendingOrderModal', { orderId: 'a' })], ['BottomTab']],
  ['the order in the history', [openHistory, openOrder], ['BottomTab', 'History']],
])('from %s the receipt opens once, with nothing outdated beneath', async (_, steps, beneath) => {
  await render(<Navigation ref={navigationRef} />);
  for (const step of steps) await act(step);
  await act(() => openOrderReceipt('a'));
  await act(() => openOrderReceipt('a'));
  expect(names(getRootState() as State)).toEqual([...beneath, 'HistoryTokenOrderDetailModal']);
});
