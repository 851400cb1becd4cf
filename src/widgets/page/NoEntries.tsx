import { MLoadingSpinner } from 'kestrova-native-ui';
import type { ReactElement } from 'react';
import { errorsToMessage } from '@/api/client/errors';
import { Failure } from './ErrorBoundary';
import type { Pages } from './usePages';

type NoEntriesProps = {
  list: Pick<Pages<object>, 'error' | 'isLoadingInitialData' | 'reload'>;
  empty: ReactElement;
};

/** Stands in place of a list's entries: while they come, when they didn't, and when there are none. */
export function NoEntries({ list, empty }: NoEntriesProps) {
  if (list.isLoadingInitialData) return <MLoadingSpinner />;
  if (!list.error) return empty;
  return <Failure message={errorsToMessage(list.error)} onRetry={() => void list.reload()} />;
}
