import {
  CommonActions,
  createNavigationContainerRef,
  StackActions,
  type ParamListBase,
} from '@react-navigation/native';
import { Platform } from 'react-native';
import { openOutside } from './openOutside';
import type { RouteName, Screens } from './routes';

const navigationRef = createNavigationContainerRef<ParamListBase>();

type Held = { name: string; params?: object };
let heldNavigation: Held | undefined;
let heldReset: [tab: string, screen?: string] | undefined;

type Params<Name extends RouteName> = undefined extends Screens[Name]
  ? [params?: Screens[Name]]
  : [params: Screens[Name]];

const hasScreen = (params?: object): params is { screen: string; params?: object } =>
  params !== undefined && 'screen' in params;

/**
 * Returns to a route that is in its stack already, in place of opening a second copy above it; so do the routes that
 * the parameters name inside of it.
 */
const returning = (params?: object): object | undefined =>
  hasScreen(params) ? { ...params, pop: true, params: returning(params.params) } : params;

function go({ name, params }: Held) {
  if (!navigationRef.isReady()) {
    heldNavigation = { name, params };
    return;
  }
  navigationRef.dispatch(CommonActions.navigate(name, returning(params), { pop: true }));
}

function reset(tab = 'MarketTab', screen?: string) {
  if (!navigationRef.isReady()) {
    heldReset = [tab, screen];
    return;
  }
  const routes = [
    { name: 'BottomTab', params: { screen: tab } },
    ...(screen ? [{ name: screen }] : []),
  ];
  navigationRef.dispatch(CommonActions.reset({ index: routes.length - 1, routes }));
}

/** A browser goes back in its own time. What opens before it has arrived leads back into what was closed. */
const GOING_BACK_MS = Platform.OS === 'web' ? 200 : 0;

const whenReady = (action: () => void) => {
  if (navigationRef.isReady()) action();
};

/** Moves between screens from anywhere. Before the navigator stands it keeps the latest request of each kind. */
export const NavigationService = {
  navigationRef,

  navigate: <Name extends RouteName>(name: Name, ...[params]: Params<Name>) => go({ name, params }),

  reset,

  replace: <Name extends RouteName>(name: Name, ...[params]: Params<Name>) =>
    whenReady(() => navigationRef.dispatch(StackActions.replace(name, params))),

  back: () =>
    whenReady(() => {
      if (navigationRef.canGoBack()) navigationRef.goBack();
    }),

  pop: (count: number) => whenReady(() => navigationRef.dispatch(StackActions.pop(count))),

  /** Closes a screen or a whole flow that has served its purpose, if the user hasn't left it already. */
  close: (name: RouteName) =>
    whenReady(() => {
      const root = navigationRef.getRootState();
      if (root?.routes[root.index]?.name === name) {
        navigationRef.dispatch({ ...StackActions.pop(), target: root.key });
      }
    }),

  /** Ends all flows that are open and shows what came of them above the tabs. */
  finish: <Name extends RouteName>(name: Name, ...[params]: Params<Name>) => {
    go({ name: 'BottomTab' });
    setTimeout(() => go({ name, params }), GOING_BACK_MS);
  },

  /** Goes back to the first screen of the open stack; from there, to the tabs. */
  dismissAll: () =>
    whenReady(() => {
      if (navigationRef.canGoBack()) navigationRef.dispatch(StackActions.popToTop());
    }),

  /** Shows a web page: inside the app on phones, in a tab of its own on the web. */
  navigateWebView: (title: string, url: string, onClose?: () => void) => {
    if (Platform.OS === 'web') void openOutside(url);
    else go({ name: 'WebViewModal', params: { title, url, onClose } });
  },

  getActivePageName: () =>
    navigationRef.isReady() ? (navigationRef.getCurrentRoute()?.name ?? null) : null,

  /** Tells a page from an earlier or a later one of the same name. */
  getActivePageKey: () =>
    navigationRef.isReady() ? (navigationRef.getCurrentRoute()?.key ?? null) : null,

  getRootState: () => (navigationRef.isReady() ? navigationRef.getRootState() : null),

  /** Called once the navigator stands. */
  checkQueuedNavigation: () => {
    if (heldNavigation) {
      const held = heldNavigation;
      heldNavigation = undefined;
      go(held);
    } else if (heldReset) {
      const held = heldReset;
      heldReset = undefined;
      reset(...held);
    }
  },
};
