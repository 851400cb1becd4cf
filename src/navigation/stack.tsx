import {
  CardStyleInterpolators,
  createStackNavigator,
  type StackNavigationOptions,
} from '@react-navigation/stack';
import { DEVICE_LAYOUT, HeaderCloseButton, isMotionReduced, themes } from 'kestrova-native-ui';
import type { ComponentType, ReactElement, ReactNode } from 'react';
import { translate, useTranslate } from '@/services/i18n';
import type { RouteName, ScreenProps, Screens } from '@/services/routes';
import type { TextKey } from '@/texts/texts';
import type { GuardName } from '@/widgets/guards';
import { ScreenFrame } from './ScreenFrame';
import { SessionBound } from './SessionBound';

/** What a screen can be opened with; nothing where it takes no parameters. */
type Own<Name extends RouteName> = [NonNullable<Screens[Name]>] extends [never]
  ? object
  : NonNullable<Screens[Name]>;

/** What a text in an address says; undefined when it makes no sense. */
export type Read<Value> = (text: string) => Value | undefined;

/** One row of a route table: all that is to be known of a screen before its code is there. */
export type Row<Name extends RouteName> = {
  /** What the route shows. */
  screen: ((props: ScreenProps<Name>) => ReactNode) | Navigator;
  /** The path that leads here, on the web and in links; with parameters as `:name`. */
  path?: string;
  /**
   * The parameters that an address may hold beside those of its path, with how each is read. Any other one is neither
   * shown in an address nor taken from one.
   */
  address?: { [Key in keyof Own<Name>]?: Read<NonNullable<Own<Name>[Key]>> };
  /** What the screen makes no sense without. Opened without it, by an address, it leads back. */
  needs?: readonly (keyof Own<Name>)[];
  /** Demanded of whoever opens the screen; the first one that fails says why and leads on. */
  guards?: readonly GuardName[];
  title?: TextKey;
  /** A cross at the left of the header in place of the way back. */
  close?: boolean;
  /** The route that lies beneath the others when a link opens one of them. */
  initial?: RouteName;
  options?: StackNavigationOptions;
};

export type Rows<Names extends RouteName> = { [Name in Names]: Row<Name> };

/** A navigator out of a table of its own. */
export type Navigator = { config: object };

/** The screens inside of a flow or of tabs. */
export type Inside<Name extends RouteName> =
  NonNullable<Screens[Name]> extends {
    screen: infer Names extends RouteName;
  }
    ? Names
    : never;

/** A row as the code reads it that serves all of them. */
export type AnyRow = Omit<Row<never>, 'screen' | 'address' | 'needs'> & {
  screen: ComponentType<never> | Navigator;
  address?: Record<string, Read<unknown>>;
  needs?: readonly string[];
};

const closeButton = { headerLeft: () => <HeaderCloseButton /> };

function linking({ path, address, initial }: AnyRow) {
  if (path === undefined && initial === undefined) return undefined;
  return {
    ...(path !== undefined && { path }),
    ...(address && { parse: address }),
    ...(initial && { initialRouteName: initial }),
  };
}

/** A route as React Navigation takes it. Its title is read each time the navigator draws. */
export const toRoute = (row: AnyRow) => ({
  screen: row.screen as ComponentType,
  linking: linking(row),
  options: () => ({
    ...(row.title && { title: translate(row.title) }),
    ...(row.close && closeButton),
    ...row.options,
  }),
});

export const toRoutes = (rows: Record<string, AnyRow>) =>
  Object.fromEntries(Object.entries(rows).map(([name, row]) => [name, toRoute(row)]));

type LayoutProps = {
  route: { key: string; name: string; params?: object };
  /** The title is what the screen has set, or that of its row. */
  options: { title?: string };
  children: ReactElement;
};

/** What stands around every screen of a table. */
export const frameOf =
  (rows: Record<string, AnyRow>, close = false) =>
  ({ route, options, children }: LayoutProps) => (
    <ScreenFrame close={close} {...rows[route.name]} params={route.params} name={options.title}>
      {children}
    </ScreenFrame>
  );

/** Whether the tabs have a bar. On a wide web page the header stands in for it. */
export const showsBar = DEVICE_LAYOUT.isMobile || DEVICE_LAYOUT.isTabletApp;

const slide = { cardStyleInterpolator: CardStyleInterpolators.forVerticalIOS };

type StackProps = {
  /** Each screen slides up over what is below and has a cross. */
  opensAbove?: boolean;
  /** The screen that lies beneath the others, whatever opened them. */
  ground?: string;
};

/** A stack of screens out of a table. */
export function stack<Names extends RouteName>(
  table: Rows<Names>,
  { opensAbove = false, ground }: StackProps = {},
) {
  const rows = table as Record<string, AnyRow>;
  const frame = frameOf(rows, opensAbove);
  return createStackNavigator({
    screenOptions: () => ({
      ...themes.light.defaultNavigationOptions,
      ...(opensAbove && { ...slide, ...closeButton }),
      ...(isMotionReduced() && { animation: 'none' as const }),
      headerBackAccessibilityLabel: translate('common:back'),
    }),
    screenLayout: (props: LayoutProps) =>
      opensAbove ? (
        <SessionBound page={props.route.key}>{frame(props)}</SessionBound>
      ) : (
        frame(props)
      ),
    UNSTABLE_router: (router) => ({
      // A stack that isn't mounted yet and opens at an inner screen gets that screen alone.
      getRehydratedState(state, options) {
        const isWhole = !ground || state.stale === false || state.routes[0]?.name === ground;
        const whole = isWhole ? state : { routes: [{ name: ground }, ...state.routes] };
        return router.getRehydratedState(whole, options);
      },
    }),
    screens: toRoutes(rows),
  }).with(({ Navigator }) => {
    // Draws the navigator again, and with it the titles, when the language changes.
    useTranslate();
    return <Navigator />;
  });
}

/**
 * A tab's stack. Where the tabs have a bar, `initial` always lies at the bottom, even if the tab is first opened at
 * another screen. A header leads to `initial` in any case, and "Back" to where one came from.
 */
export const tab = <Name extends RouteName>(
  initial: Inside<Name> | undefined,
  table: Rows<Inside<Name>>,
) => ({ screen: stack(table, { ground: showsBar ? initial : undefined }), initial });

/**
 * A row whose screen is a stack of its own, which opens above the tabs, closes as a whole and draws the headers of its
 * own screens. `initial` lies beneath whatever a link opens in it.
 */
export const flow = <Name extends RouteName>(
  table: Rows<Inside<Name>>,
  initial?: Inside<Name>,
): Row<Name> => ({ screen: stack(table), initial, options: { headerShown: false } });
