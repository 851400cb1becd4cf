import {
  MFooterAnimation,
  MLoadingSpinner,
  QoxList,
  useInfiniteData,
  type PageInput,
} from 'kestrova-native-ui';
import type { ReactElement } from 'react';
import { errorsToMessage } from '@/api/client/errors';
import { Failure } from './ErrorBoundary';
import { useErrorMessage } from './useErrorMessage';
import { useOnReturn } from './useOnReturn';

type PagedListProps<Entry> = {
  /** Fetches one page, as `memberPages` makes it. A new question wants a new `key` on the list. */
  pages: (page: PageInput) => Promise<Entry[]>;
  pageSize?: number;
  keyOf: (entry: Entry, index: number) => string;
  renderEntry: (entry: Entry) => ReactElement | null;
  header?: ReactElement;
  /** Stands in place of the entries when there are none. */
  empty: ReactElement;
  /** Whether the list is read anew when the screen comes back to the front. */
  reloadsOnReturn?: boolean;
};

/** A list that comes page by page as it is scrolled, and anew when it is pulled down. */
export function PagedList<Entry extends object>({
  pages,
  pageSize,
  keyOf,
  renderEntry,
  header,
  empty,
  reloadsOnReturn = true,
}: PagedListProps<Entry>) {
  const { data, error, loadMore, reload, isLoadingInitialData, isLoadingMore } = useInfiniteData(
    pages,
    pageSize,
  );
  useErrorMessage(data.length > 0 ? error : undefined);
  useOnReturn(() => {
    if (reloadsOnReturn) void reload();
  });

  const nothing = error ? (
    <Failure message={errorsToMessage(error)} onRetry={() => void reload()} />
  ) : (
    empty
  );
  return (
    <QoxList
      data={data}
      keyExtractor={keyOf}
      renderItem={({ item }) => renderEntry(item)}
      ListHeaderComponent={header}
      ListEmptyComponent={isLoadingInitialData ? <MLoadingSpinner /> : nothing}
      ListFooterComponent={isLoadingMore ? <MFooterAnimation /> : undefined}
      onEndReached={() => void loadMore()}
      onEndReachedThreshold={0.5}
      refreshing={isLoadingInitialData && data.length > 0}
      onRefresh={() => void reload()}
    />
  );
}
