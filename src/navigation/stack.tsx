import {
  CardStyleInterpolators,
  createStackNavigator,
  type StackNavigationOptions,
} from '@react-navigation/stack';
import { HeaderCloseButton, themes } from 'kestrova-native-ui';
import { Suspense, type ComponentType, type ReactNode } from 'react';
import { translate, useTranslate } from '@/services/i18n';
import type { TextKey } from '@/texts/texts';
import { PlainPage } from './common/PlainPage';

/** One row of a route table. */
export type Row = {
  /** What the route shows. A route whose area isn't built yet shows a page that names it. */
  screen?: ComponentType<never> | { config: object };
  /** The path that leads here, on the web and in links; with parameters as `:name`. */
  path?: string;
  /** Tabs inside of the screen that have paths of their own, below this one. */
  tabs?: Record<string, string>;
  /** The route that lies beneath the others when a link opens one of them. */
  initial?: string;
  title?: TextKey;
  /** A cross at the left of the header in place of the way back. */
  close?: boolean;
  options?: StackNavigationOptions;
};

const closeButton = { headerLeft: () => <HeaderCloseButton /> };

function linking({ path, tabs, initial }: Row) {
  if (path === undefined && initial === undefined) return undefined;
  return {
    ...(path !== undefined && { path }),
    ...(tabs && { screens: tabs }),
    ...(initial && { initialRouteName: initial }),
  };
}

/** A route as React Navigation takes it. Its title is read each time the navigator draws. */
export const toRoute = (row: Row) => ({
  screen: (row.screen ?? PlainPage) as ComponentType,
  linking: linking(row),
  options: () => ({
    ...(row.title && { title: translate(row.title) }),
    ...(row.close && closeButton),
    ...row.options,
  }),
});

export const toRoutes = (rows: Record<string, Row>) =>
  Object.fromEntries(Object.entries(rows).map(([name, row]) => [name, toRoute(row)]));

/** A screen's code may still be on its way. */
const screenLayout = ({ children }: { children: ReactNode }) => (
  <Suspense fallback={null}>{children}</Suspense>
);

const slide = { cardStyleInterpolator: CardStyleInterpolators.forVerticalIOS };

/** A stack of screens out of a table; with `opensAbove` each slides up over what is below and has a cross. */
export const stack = (rows: Record<string, Row>, { opensAbove = false } = {}) =>
  createStackNavigator({
    screenOptions: {
      ...themes.light.defaultNavigationOptions,
      ...(opensAbove && { ...slide, ...closeButton }),
    },
    screenLayout,
    screens: toRoutes(rows),
  }).with(({ Navigator }) => {
    // Draws the navigator again, and with it the titles, when the language changes.
    useTranslate();
    return <Navigator />;
  });
