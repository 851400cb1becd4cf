import { MLoadingSpinner } from 'kestrova-native-ui';
import type { ReactNode } from 'react';
import { errorsToMessage } from '@/api/client/errors';
import { Failure } from './ErrorBoundary';
import { useErrorMessage } from './useErrorMessage';

/** A query as the hooks of `@/api` and Apollo give it. */
type Query<Data> = {
  data: Data | null | undefined;
  loading: boolean;
  error?: unknown;
  refetch: () => unknown;
};

type LoadedProps<Data> = {
  query: Query<Data>;
  /** Stands in place of the data until they come for the first time. */
  placeholder?: ReactNode;
  children: (data: Data) => ReactNode;
};

/**
 * What depends on a query. Data that came once stay whatever happens to later answers, whose errors are told in
 * passing; without any, the member learns that they are missing and can ask again.
 */
export function Loaded<Data>({
  query: { data, loading, error, refetch },
  placeholder = <MLoadingSpinner />,
  children,
}: LoadedProps<Data>) {
  const isKnown = data !== undefined && data !== null;
  useErrorMessage(isKnown ? error : undefined);
  if (isKnown) return children(data);
  if (loading) return placeholder;
  return <Failure message={errorsToMessage(error)} onRetry={() => void refetch()} />;
}
