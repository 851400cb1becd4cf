import type { PageInput } from 'kestrova-native-ui';
import type { ReactNode } from 'react';
import { useTranslate, type Translate } from '@/services/i18n';
import { HistoryItem, type HistoryItemProps } from '@/widgets/history/HistoryItem';
import { HistoryNoRecords } from '@/widgets/history/HistoryNoRecords';
import { PagedList } from '@/widgets/page/PagedList';

type HistoryListProps<Entry> = {
  pages: (page: PageInput) => Promise<Entry[]>;
  /** What an entry's row tells. */
  itemOf: (t: Translate, entry: Entry) => HistoryItemProps;
  onPress?: (entry: Entry) => void;
  /** Draws what can be done about an entry without opening it. */
  renderAction?: (entry: Entry, reload: () => void) => ReactNode;
  reloadsOnReturn?: boolean;
};

/** The member's records of one kind, newest first. */
export function HistoryList<Entry extends { id: string }>({
  pages,
  itemOf,
  onPress,
  renderAction,
  reloadsOnReturn = false,
}: HistoryListProps<Entry>) {
  const t = useTranslate();
  return (
    <PagedList
      pages={pages}
      renderEntry={(entry, reload) => (
        <HistoryItem
          {...itemOf(t, entry)}
          onPress={onPress && (() => onPress(entry))}
          action={renderAction?.(entry, reload)}
        />
      )}
      empty={<HistoryNoRecords />}
      reloadsOnReturn={reloadsOnReturn}
    />
  );
}
