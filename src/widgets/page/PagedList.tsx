import {
  MFooterAnimation,
  MLoadingSpinner,
  QoxList,
  useInfiniteData,
  type PageInput,
} from 'kestrova-native-ui';
import type { ReactElement } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { errorsToMessage } from '@/api/client/errors';
import { Failure } from './ErrorBoundary';
import { useErrorMessage } from './useErrorMessage';
import { useOnReturn } from './useOnReturn';

type PagedListProps<Entry> = {
  /** Fetches one page, as `memberPages` makes it. A new question wants a new `key` on the list. */
  pages: (page: PageInput) => Promise<Entry[]>;
  pageSize?: number;
  /** Draws an entry. One that changes the list can have it read anew. */
  renderEntry: (entry: Entry, reload: () => void) => ReactElement | null;
  header?: ReactElement;
  /** Stands in place of the entries when there are none. */
  empty: ReactElement;
  /** Whether the list is read anew when the screen comes back to the front. */
  reloadsOnReturn?: boolean;
};

/** A list that comes page by page as it is scrolled, and anew when it is pulled down. Each entry is known by its id. */
export function PagedList<Entry extends { id: string }>({
  pages,
  pageSize,
  renderEntry,
  header,
  empty,
  reloadsOnReturn = true,
}: PagedListProps<Entry>) {
  const { bottom } = useSafeAreaInsets();
  const { data, error, loadMore, reload, isLoadingInitialData, isLoadingMore } = useInfiniteData(
    pages,
    pageSize,
  );
  const readAnew = () => void reload();
  useErrorMessage(data.length > 0 ? error : undefined);
  useOnReturn(() => {
    if (reloadsOnReturn) readAnew();
  });

  const nothing = error ? <Failure message={errorsToMessage(error)} onRetry={readAnew} /> : empty;
  return (
    <QoxList
      data={data}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => renderEntry(item, readAnew)}
      ListHeaderComponent={header}
      ListEmptyComponent={isLoadingInitialData ? <MLoadingSpinner /> : nothing}
      ListFooterComponent={isLoadingMore ? <MFooterAnimation /> : undefined}
      onEndReached={() => void loadMore()}
      onEndReachedThreshold={0.1}
      refreshing={isLoadingInitialData && data.length > 0}
      onRefresh={readAnew}
      contentContainerStyle={{ flexGrow: 1, paddingBottom: bottom }}
    />
  );
}
