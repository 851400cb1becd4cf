import {
  createNavigatorFactory,
  TabRouter,
  useNavigationBuilder,
  useRoute,
  type DefaultNavigatorOptions,
  type EventMapBase,
  type ParamListBase,
  type TabNavigationState,
} from '@react-navigation/native';
import { TitledTabBar, useResponsive, useTheme } from 'kestrova-native-ui';
import { useState, type ComponentType, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/services/i18n';
import type { RouteName, ScreenProps } from '@/services/routes';
import { Screen } from '@/widgets/page/Screen';
import { Frozen } from './Frozen';
import { SlidingPages } from './SlidingPages';
import { frameOf, toRoutes, type AnyRow, type Inside, type Rows } from './stack';

type Options = { title?: string };

type TabsProps = DefaultNavigatorOptions<
  ParamListBase,
  string | undefined,
  TabNavigationState<ParamListBase>,
  Options,
  EventMapBase,
  unknown
> & {
  /** Stands before the tabs, in their row. */
  before?: ReactNode;
  /** Goes on with the colour of a phone's header. */
  isColoured?: boolean;
  /** False leaves the tab that is open, and no way to the others. */
  hasBar?: boolean;
  /** On phones one can swipe between the tabs, too. */
  slides?: boolean;
};

/** Tabs at the top of a screen. One is drawn when it is first chosen, and kept from then on. */
function TopTabs({ before, isColoured, hasBar = true, slides = false, ...props }: TabsProps) {
  const { isMobile } = useResponsive();
  const { palette } = useTheme();
  // Going back leaves the screen; it doesn't walk through the tabs.
  const { state, navigation, descriptors, NavigationContent } = useNavigationBuilder<
    TabNavigationState<ParamListBase>,
    object,
    Record<string, () => void>,
    Options,
    EventMapBase
  >(TabRouter, { ...props, backBehavior: 'none' } as never);
  const chosen = state.routes[state.index]?.key ?? '';
  const [drawn, setDrawn] = useState([chosen]);
  if (!drawn.includes(chosen)) setDrawn([...drawn, chosen]);
  const pages = state.routes.map(({ key }) => ({
    key,
    page: drawn.includes(key) && descriptors[key]?.render(),
  }));
  const Sliding = slides ? SlidingPages : undefined;

  const choose = (tab?: { name: string }) =>
    tab && navigation.dispatch({ type: 'NAVIGATE', payload: { name: tab.name } });

  return (
    <NavigationContent>
      {hasBar && (
        <TitledTabBar
          title={before}
          {...(isColoured &&
            isMobile && {
              tint: 'white',
              tabWidth: 68,
              style: { backgroundColor: palette.navigationBarColor },
            })}
          items={state.routes.map(({ key, name }) => ({
            value: key,
            label: descriptors[key]?.options.title ?? name,
          }))}
          value={chosen}
          onSelect={(key) => choose(state.routes.find((route) => route.key === key))}
        />
      )}
      {Sliding ? (
        <Sliding
          pages={pages}
          chosen={state.index}
          canSlide={hasBar}
          onTouch={() => setDrawn(pages.map(({ key }) => key))}
          onChoose={(index) => choose(state.routes[index])}
        />
      ) : (
        pages.map(({ key, page }) => (
          <View key={key} style={key === chosen ? styles.fill : styles.hidden}>
            {page}
          </View>
        ))
      )}
    </NavigationContent>
  );
}

const createTopTabs = createNavigatorFactory(TopTabs as never);

type Around<Name extends RouteName> = {
  /** The screen that holds the tabs, when it shows more than a header with the title. */
  frame?: ComponentType<ScreenProps<Name> & { children: ReactNode }>;
  /** Stands before the tabs, in their row. */
  before?: ComponentType;
  /** See `TabsProps`. */
  isColoured?: boolean;
  /** See `TabsProps`. */
  slides?: boolean;
  /** Whether the member has more than one of the tabs. */
  useHasBar?: () => boolean;
};

const Hub = ({ children }: { children: ReactNode }) => <Screen kind="list">{children}</Screen>;

/** A screen of tabs out of a table; each has an address of its own below that of the screen. */
export function topTabs<Name extends RouteName>(
  table: Rows<Inside<Name>>,
  {
    frame: Frame = Hub,
    before: Before,
    isColoured,
    slides,
    useHasBar = () => true,
  }: Around<Name> = {},
) {
  const rows = table as Record<string, AnyRow>;
  const frame = frameOf(rows);
  return createTopTabs({
    slides,
    screenLayout: (props: Parameters<typeof frame>[0]) => {
      const page = frame({ ...props, options: {} });
      // A page has to be rendered before it is swiped in.
      return slides ? page : <Frozen>{page}</Frozen>;
    },
    screens: toRoutes(rows),
  }).with(
    ({
      Navigator,
    }: {
      Navigator: ComponentType<Pick<TabsProps, 'before' | 'isColoured' | 'hasBar'>>;
    }) => {
      // Draws the labels again when the language changes.
      useTranslate();
      const hasBar = useHasBar();
      const route = useRoute<ScreenProps<Name>['route']>();
      return (
        <Frame route={route}>
          <Navigator before={Before && <Before />} isColoured={isColoured} hasBar={hasBar} />
        </Frame>
      );
    },
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 }, hidden: { display: 'none' } });
