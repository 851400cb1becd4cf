import { MFooterAnimation, QoxList } from 'kestrova-native-ui';
import type { ReactElement } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NoEntries } from './NoEntries';
import { usePages, type PagesOptions } from './usePages';

type PagedListProps<Entry> = PagesOptions<Entry> & {
  /** Draws an entry. One that changes the list can have it read anew. */
  renderEntry: (entry: Entry, reload: () => void) => ReactElement | null;
  header?: ReactElement;
  /** Stands in place of the entries when there are none. */
  empty: ReactElement;
  /** How many entries stand side by side. */
  columns?: number;
  /** Stays free below the last entry: for a button that lies over the list. */
  roomBelow?: number;
};

/** A list that comes page by page as it is scrolled, and anew when it is pulled down. Each entry is known by its id. */
export function PagedList<Entry extends { id: string }>({
  renderEntry,
  header,
  empty,
  columns = 1,
  roomBelow = 0,
  ...options
}: PagedListProps<Entry>) {
  const { bottom } = useSafeAreaInsets();
  const list = usePages(options);
  const { data, loadMore, isLoadingInitialData, isLoadingMore } = list;
  const readAnew = () => void list.reload();
  const isGrid = columns > 1;
  return (
    <QoxList
      // The platform's list can't change its columns.
      key={columns}
      numColumns={columns}
      data={data}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => {
        const entry = renderEntry(item, readAnew);
        return isGrid ? <View style={{ width: `${100 / columns}%` }}>{entry}</View> : entry;
      }}
      // Pictures take memory: of a grid, fewer screens are kept above and below.
      {...(isGrid && { ItemSeparatorComponent: undefined, windowSize: 5 })}
      ListHeaderComponent={header}
      ListEmptyComponent={<NoEntries list={list} empty={empty} />}
      ListFooterComponent={isLoadingMore ? <MFooterAnimation /> : undefined}
      onEndReached={() => void loadMore()}
      onEndReachedThreshold={0.1}
      refreshing={isLoadingInitialData && data.length > 0}
      onRefresh={readAnew}
      contentContainerStyle={{ flexGrow: 1, paddingBottom: bottom + roomBelow }}
    />
  );
}
