import { createStaticNavigation } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import { NavigationService } from './navigation';
import type { RouteName } from './routes';

const Page = () => null;
const below = (...names: string[]) =>
  createStackNavigator({ screens: Object.fromEntries(names.map((name) => [name, Page])) });

const Navigation = createStaticNavigation(
  createStackNavigator({
    screens: {
      BottomTab: below('MarketTab', 'ProfileTab'),
      TradeModal: below('Trade', 'TradeDetail'),
      MemberTypeModal: Page,
      MarketDetail: Page,
    },
  }),
);

const { navigationRef, back, close, dismissAll, getActivePageName, getRootState, pop, reset } =
  NavigationService;
const navigate: (name: RouteName, params?: object) => void = NavigationService.navigate;
const replace: typeof navigate = NavigationService.replace;

const open = () =>
  render(<Navigation ref={navigationRef} onReady={NavigationService.checkQueuedNavigation} />);

type State = { routes: { name: string; state?: State }[] };

/** The names of the open routes, each with those inside of it. */
const names = (state: State): unknown[] =>
  state.routes.flatMap(({ name, state: child }) => (child ? [name, names(child)] : [name]));

const shown = () => names(getRootState() as State);

// The pages' movements are of no interest.
beforeEach(() => void jest.useFakeTimers());

test.each([
  [
    'the latest of two navigations',
    () => {
      navigate('MemberTypeModal');
      navigate('MarketDetail');
    },
    'MarketDetail',
  ],
  [
    'the navigation rather than the reset',
    () => {
      navigate('MemberTypeModal');
      reset('ProfileTab');
    },
    'MemberTypeModal',
  ],
  ['a reset', () => reset('ProfileTab', 'MarketDetail'), 'MarketDetail'],
  [
    'no step back',
    () => {
      navigate('MarketDetail');
      back();
      pop(1);
      dismissAll();
      replace('MemberTypeModal');
    },
    'MarketDetail',
  ],
])('what was asked for before the navigator stood: %s', async (_, ask, page) => {
  expect([getActivePageName(), getRootState()]).toEqual([null, null]);
  ask();
  await open();
  expect(getActivePageName()).toBe(page);
  await act(() => reset());
  expect(shown()).toEqual(['BottomTab', ['MarketTab']]);
});

test('a route that is open is returned to, at every level', async () => {
  await open();
  const go = (name: RouteName, params?: object) => act(() => navigate(name, params));
  await go('TradeModal', { screen: 'Trade' });
  await go('TradeModal', { screen: 'TradeDetail' });
  await go('MarketDetail');
  expect(shown()).toEqual([
    'BottomTab',
    ['MarketTab'],
    'TradeModal',
    ['Trade', 'TradeDetail'],
    'MarketDetail',
  ]);
  await go('TradeModal', { screen: 'Trade' });
  expect(shown()).toEqual(['BottomTab', ['MarketTab'], 'TradeModal', ['Trade']]);
  await act(dismissAll);
  await act(back);
  expect(shown()).toEqual(['BottomTab', ['MarketTab']]);
});

test('a flow closes as a whole, unless the user is somewhere else already', async () => {
  await open();
  await act(() => navigate('MemberTypeModal'));
  await act(() => navigate('TradeModal', { screen: 'Trade' }));
  await act(() => navigate('TradeDetail'));
  await act(() => close('TradeModal'));
  expect(shown()).toEqual(['BottomTab', ['MarketTab'], 'MemberTypeModal']);
  await act(() => close('TradeModal'));
  expect(shown()).toEqual(['BottomTab', ['MarketTab'], 'MemberTypeModal']);
});
