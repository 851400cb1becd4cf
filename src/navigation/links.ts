import {
  createPathConfigForStaticNavigation,
  getPathFromState,
  getStateFromPath,
  type LinkingOptions,
  type NavigationState,
  type ParamListBase,
  type PathConfigMap,
  type PartialState,
} from '@react-navigation/native';
import { plainParams } from '@/services/plainParams';
import { APP_SCHEME, WEB_ORIGINS } from '@/services/settings';
import { RootStack } from './RootStack';

/**
 * Paths that are folded before they are matched: old ones onto those of today, and screens that make sense only in
 * the middle of a flow onto the flow's first. The first row whose start fits counts; `$1` stands for the rest.
 */
const PATH_REWRITES: [start: string | RegExp, replacement: string][] = [
  ['/market/edit', '/market'],
  ['/app/yield', '/yield'],
  ['/app/user', '/user$1'],
  ['/app/payment', '/payment$1'],
  ['/app/profile', '/profile$1'],
  ['/app/trade', '/trade$1'],
  ['/app/asset/deposit/twd/account_binding', '/asset/deposit/twd/account_binding'],
  ['/profile/payment_methods/account_binding', '/profile/payment_methods/account_binding'],
  ['/yield/filter', '/yield'],
  ['/asset', '/asset'],
  ['/receive', '/asset'],
  ['/stake', '/asset'],
  ['/unstake', '/asset'],
  ['/recurring_requests', '/recurring_requests'],
  ['/history', '/history'],
  ['/app/sign_up', '/sign_up'],
  ['/app/sign_in', '/sign_in'],
  ['/bank/select', '/member/type'],
  ['/country/select', '/member/type'],
  // A device link's token stands in the same place and may begin with the same letters.
  [/^\/user\/2fa(?=[/?]|$)/, '/market'],
  [/^\/user\/avatar(?=[/?]|$)/, '/market'],
  ['/mfa', '/mfa'],
  ['/pending_order', '/market'],
  ['/usd_bank', '/usd_bank'],
  ['/qrcode_scanner', '/market'],
];

/** A link by the app's own scheme arrives without its first "/". */
export function rewritePath(path: string) {
  const rooted = path.replace(/^\/*/, '/');
  for (const [start, replacement] of PATH_REWRITES) {
    const found =
      typeof start === 'string' ? rooted.startsWith(start) && start : start.exec(rooted)?.[0];
    if (found) return replacement.replace('$1', () => rooted.slice(found.length));
  }
  return rooted;
}

const screens = createPathConfigForStaticNavigation(RootStack) ?? {};

/** The parameters in each route's own path. */
function namesInPaths(config: PathConfigMap<ParamListBase>): Record<string, string[]> {
  return Object.entries(config).reduce((names, [route, entry]) => {
    const { path = '', screens: below = {} }: { path?: string; screens?: object } =
      typeof entry === 'string' ? { path: entry } : (entry ?? {});
    const own = [...path.matchAll(/:(\w+)/g)].map(([, name = '']) => name);
    return { ...names, [route]: own, ...namesInPaths(below) };
  }, {});
}

const inPath = namesInPaths(screens);

type State = NavigationState | PartialState<NavigationState>;

/** A flow that is about to open has its screen among its parameters. */
type Params = { screen?: string; params?: Params };

/** Of a route's parameters a page's address shows those of its own path, and of the others the harmless ones. */
function shownParams(name: string, params: Params = {}): object {
  const own = Object.entries(params).filter(([param]) => inPath[name]?.includes(param));
  const { screen, params: inside } = params;
  return {
    ...plainParams(params),
    ...Object.fromEntries(own),
    ...(screen && inside && { params: shownParams(screen, inside) }),
  };
}

function forAddress(state: State): State {
  const routes = state.routes.map(({ name, key, params, state: child }) => ({
    name,
    key,
    params: shownParams(name, params),
    ...(child && { state: forAddress(child) }),
  }));
  return { ...state, routes } as State;
}

export const LINKING_CONFIG: LinkingOptions<ParamListBase> = {
  prefixes: [`${APP_SCHEME}://`, WEB_ORIGINS.staging, WEB_ORIGINS.production],
  config: { initialRouteName: 'BottomTab', screens },
  getStateFromPath: (path, options) => getStateFromPath(rewritePath(path), options),
  getPathFromState: (state, options) => getPathFromState(forAddress(state), options),
};
