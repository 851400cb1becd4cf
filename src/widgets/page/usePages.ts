import { useInfiniteData, type PageInput } from 'kestrova-native-ui';
import { useErrorMessage } from './useErrorMessage';
import { useOnReturn } from './useOnReturn';

export type PagesOptions<Entry> = {
  /** Fetches one page, as `memberPages` makes it. */
  pages: (page: PageInput) => Promise<Entry[]>;
  pageSize?: number;
  /** What the list shows, such as its filter: another question empties the list. */
  question?: string;
  /** Whether the list is read anew when the screen comes back to the front. */
  reloadsOnReturn?: boolean;
};

export type Pages<Entry> = ReturnType<typeof usePages<Entry & object>>;

/** A screen's list that comes page by page. An error is told in passing while there is something to show. */
export function usePages<Entry extends object>({
  pages,
  pageSize,
  question,
  reloadsOnReturn = true,
}: PagesOptions<Entry>) {
  const list = useInfiniteData(pages, pageSize, question);
  useErrorMessage(list.data.length > 0 ? list.error : undefined);
  useOnReturn(() => {
    if (reloadsOnReturn) void list.reload();
  });
  return list;
}
