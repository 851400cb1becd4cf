import {
  MAX_WIDTH,
  MFooterAnimation,
  TabPills,
  TitledTabBar,
  useResponsive,
  useTheme,
} from 'kestrova-native-ui';
import {
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
  type ComponentProps,
  type ReactElement,
} from 'react';
import {
  Platform,
  RefreshControl,
  SectionList,
  StyleSheet,
  View,
  type LayoutChangeEvent,
  type SectionListInstance,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NoEntries } from './NoEntries';
import type { Pages } from './usePages';

type PinnedTabsListProps<Entry, Tab extends string> = {
  /** Scrolls away with the list, while the tabs stay at the top. */
  header: ReactElement;
  tabs: Pick<ComponentProps<typeof TitledTabBar<Tab>>, 'items' | 'value' | 'onSelect'>;
  /** The entries of the chosen tab, by `usePages`. */
  list: Pages<Entry>;
  renderEntry: (entry: Entry) => ReactElement;
  /** Stands in place of the entries when there are none. */
  empty: ReactElement;
  /** How many entries stand side by side. */
  columns?: number;
  /** Below other tabs these are pills, so that each row looks its own. */
  hasPills?: boolean;
  /** Whether the header has a dark ground, on which the sign of a pull has to be seen. */
  isHeaderDark?: boolean;
};

const IS_WEB = Platform.OS === 'web';

const heightOf = ({ nativeEvent }: LayoutChangeEvent) => nativeEvent.layout.height;

const inRows = <Entry,>(entries: Entry[], columns: number) =>
  Array.from({ length: Math.ceil(entries.length / columns) }, (_, row) =>
    entries.slice(row * columns, (row + 1) * columns),
  );

/** A paged list of several tabs under a header. */
export function PinnedTabsList<Entry extends { id: string }, Tab extends string>({
  header,
  tabs: tabProps,
  list,
  renderEntry,
  empty,
  columns = 1,
  hasPills,
  isHeaderDark,
}: PinnedTabsListProps<Entry, Tab>) {
  const { palette } = useTheme();
  const { isDesktop } = useResponsive();
  const { bottom } = useSafeAreaInsets();
  const scroller = useRef<SectionListInstance>(null);
  const [headerHeight, setHeaderHeight] = useState(0);
  const [height, setHeight] = useState(0);
  const [isPinned, setIsPinned] = useState(false);
  const { data, isLoadingInitialData, isLoadingMore } = list;

  // Another tab's entries begin at their first, and the tabs stay where they are.
  const showFirst = useEffectEvent(() => {
    if (isPinned) {
      scroller.current?.getScrollResponder()?.scrollTo({ y: headerHeight, animated: false });
    }
  });
  useLayoutEffect(() => showFirst(), [tabProps.value]);

  const TabBar = hasPills ? TabPills : TitledTabBar;
  const tabs = (
    <View style={[styles.tabs, { backgroundColor: palette.barColor }]}>
      <TabBar {...tabProps} />
    </View>
  );
  return (
    <View style={styles.frame} onLayout={(event) => setHeight(heightOf(event))}>
      <SectionList
        ref={scroller}
        sections={[{ data: inRows(data, columns) }]}
        keyExtractor={([first]) => first!.id}
        ListHeaderComponent={
          <View onLayout={(event) => setHeaderHeight(heightOf(event))}>{header}</View>
        }
        renderSectionHeader={() => tabs}
        renderItem={({ item: row }) => (
          <View style={[styles.row, isDesktop && styles.wide]}>
            {row.map((entry) => (
              <View key={entry.id} style={{ width: `${100 / columns}%` }}>
                {renderEntry(entry)}
              </View>
            ))}
          </View>
        )}
        ListFooterComponent={
          <>
            {data.length === 0 && (
              <View style={styles.instead}>
                <NoEntries list={list} empty={empty} />
              </View>
            )}
            {isLoadingMore && <MFooterAnimation />}
          </>
        }
        onEndReached={() => void list.loadMore()}
        onEndReachedThreshold={0.1}
        refreshControl={
          <RefreshControl
            refreshing={isLoadingInitialData && data.length > 0}
            onRefresh={() => void list.reload()}
            tintColor={isHeaderDark ? 'white' : undefined}
            colors={[palette.primaryColor]}
          />
        }
        // Android drops presses on headers that React Native holds at the top: phones get a second row of tabs there.
        stickySectionHeadersEnabled={IS_WEB}
        contentContainerStyle={{ minHeight: height + headerHeight, paddingBottom: bottom }}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setIsPinned(nativeEvent.contentOffset.y >= headerHeight)}
      />
      {!IS_WEB && isPinned && <View style={styles.pinned}>{tabs}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  tabs: { marginBottom: 16 },
  row: { flexDirection: 'row' },
  wide: { width: MAX_WIDTH, marginHorizontal: 'auto' },
  instead: { minHeight: 320, justifyContent: 'center' },
  pinned: { position: 'absolute', top: 0, left: 0, right: 0 },
});
