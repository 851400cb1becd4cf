import {
  createPathConfigForStaticNavigation,
  getPathFromState,
  getStateFromPath,
  type LinkingOptions,
  type ParamListBase,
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
  // The wallet's other tabs; whatever else lies below it makes sense only from there.
  [/^\/asset\/lending(?=[?]|$)/, '/asset/lending'],
  [/^\/asset\/nft(?=[?]|$)/, '/asset/nft'],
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
  ['/usd_bank', '/usd_bank/bind'],
  ['/qrcode_scanner', '/market'],
];

/** An encoded letter must not lead around the table. */
function inOneSpelling(path: string) {
  const segments = path.split('/').map((segment) => {
    try {
      return encodeURIComponent(decodeURIComponent(segment));
    } catch {
      return segment;
    }
  });
  return segments.join('/');
}

/** A link by the app's own scheme arrives without its first "/". */
export function rewritePath(path: string) {
  const rooted = path.replace(/^\/*/, '/').replace(/^[^?]*/, inOneSpelling);
  for (const [start, replacement] of PATH_REWRITES) {
    const found =
      typeof start === 'string' ? rooted.startsWith(start) && start : start.exec(rooted)?.[0];
    if (found) return replacement.replace('$1', () => rooted.slice(found.length));
  }
  return rooted;
}

type Config = {
  path?: string;
  parse?: object;
  initialRouteName?: string;
  screens?: Record<string, Config>;
};

type Place = {
  /** The routes that hold this one, from the outermost on. */
  above: string[];
  /** The parameters in its own path, and those that an address may hold beside them. */
  inPath: string[];
  inQuery: string[];
  /** What it opens with, when it has no address of its own. */
  first?: string;
};

const screens = createPathConfigForStaticNavigation(RootStack) ?? {};

/** A name that stands in several flows has no place of its own; it is known by its neighbours. */
function placesIn(configs: Record<string, Config>, above: string[] = []): [string, Place][] {
  const rows = Object.entries(configs);
  const below = rows.map(([name, { screens }]) => placesIn(screens ?? {}, [...above, name]));
  const own = rows.map(([name, config]): [string, Place] => {
    const { path, parse = {}, screens: inner = {}, initialRouteName } = config;
    const place = {
      above,
      inPath: [...(path ?? '').matchAll(/:(\w+)/g)].map(([, param = '']) => param),
      inQuery: Object.keys(parse),
      first: path === undefined ? (initialRouteName ?? Object.keys(inner)[0]) : undefined,
    };
    return [name, place];
  });
  // Of two with one name the later one in this list counts.
  return [...below.toReversed().flat(), ...own];
}

const places = Object.fromEntries(placesIn(screens as Record<string, Config>));

type Params = Record<string, unknown> & { screen?: string; params?: Params };
type Route = { name: string; key?: string; params?: Params; state?: State };
type State = { index?: number; routes: Route[] };

/** Of a parameter without a value an address gives null, of one that it names twice a list: no screen expects them. */
const isTold = (value: unknown) => value !== undefined && value !== null && !Array.isArray(value);

const pick = (params: Params, names: readonly string[]) =>
  Object.fromEntries(names.flatMap((name) => (isTold(params[name]) ? [[name, params[name]]] : [])));

const paramsOf = (route?: Route): Params =>
  route?.state ? paramsOf(route.state.routes.at(-1)) : (route?.params ?? {});

/**
 * Of what an address says, each route gets what its table lets it have. One that lies beneath the route that was asked
 * for gets the parameters of its own path.
 */
function readState(state: State, asked = paramsOf(state.routes.at(-1))): State {
  const routes = state.routes.map((route, index) => {
    const { inPath = [], inQuery = [] } = places[route.name] ?? {};
    const isOnTop = index === state.routes.length - 1;
    const params = pick({ ...asked, ...route.params }, isOnTop ? [...inPath, ...inQuery] : inPath);
    return {
      name: route.name,
      ...(Object.keys(params).length > 0 && { params }),
      ...(route.state && { state: readState(route.state, asked) }),
    };
  });
  return { ...state, routes };
}

/** What a route holds: as it is open, or as it is about to open. */
function inside({ name, params, state }: Route): State | undefined {
  const screen = params?.screen ?? places[name]?.first;
  return state ?? (screen ? { routes: [{ name: screen, params: params?.params }] } : undefined);
}

/** The state as the page's address tells it: of the parameters no other ones, and no secrets. */
function showState({ routes, ...state }: State): State {
  return {
    ...state,
    routes: routes.map((route) => {
      const { name, key, params = {} } = route;
      const { inPath = [], inQuery = [] } = places[name] ?? {};
      const below = inside(route);
      return {
        name,
        key,
        params: { ...plainParams(pick(params, inQuery)), ...pick(params, inPath) },
        ...(below && { state: showState(below) }),
      };
    }),
  };
}

/** A link names its route alone; here it gets those that hold it. */
function rooted(state: State): State {
  const [{ name }] = state.routes as [Route];
  const above = Object.hasOwn(screens, name) ? [] : (places[name]?.above ?? []);
  return above.reduceRight<State>((below, holder) => {
    return { routes: [{ name: holder, state: below }] };
  }, state);
}

export const LINKING_CONFIG: LinkingOptions<ParamListBase> = {
  prefixes: [`${APP_SCHEME}://`, WEB_ORIGINS.staging, WEB_ORIGINS.production],
  config: { initialRouteName: 'BottomTab', screens },
  getStateFromPath: (path, options) => {
    const state = getStateFromPath(rewritePath(path), options);
    return state && readState(state as State);
  },
  getPathFromState: (state, options) =>
    getPathFromState(showState(rooted(state as State)) as typeof state, options),
};
