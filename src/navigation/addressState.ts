import { createPathConfigForStaticNavigation } from '@react-navigation/native';
import { plainParams } from '@/services/plainParams';
import { RootStack } from './RootStack';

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

/** What has an address, and which. */
export const screens = createPathConfigForStaticNavigation(RootStack) ?? {};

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
export type State = { index?: number; routes: Route[] };

/** Of a parameter without a value an address gives null, of one that it names twice a list: no screen expects them. */
const isUsable = (value: unknown) => value !== undefined && value !== null && !Array.isArray(value);

const pick = (params: Params, names: readonly string[]) =>
  Object.fromEntries(
    names.flatMap((name) => (isUsable(params[name]) ? [[name, params[name]]] : [])),
  );

const paramsOf = (route?: Route): Params =>
  route?.state ? paramsOf(route.state.routes.at(-1)) : (route?.params ?? {});

/**
 * Gives each route those parameters of the address that its row in the route table allows, and the routes beneath the
 * one that the address names only those of their own paths.
 */
export function readState(state: State, asked = paramsOf(state.routes.at(-1))): State {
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

function shown({ routes, ...state }: State): State {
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
        ...(below && { state: shown(below) }),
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

/** The state as the page's address tells it: of the parameters no other ones, and no secrets. */
export const showState = (state: State) => shown(rooted(state));
