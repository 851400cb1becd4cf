import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import { useAppState } from 'kestrova-native-ui';
import { AppState } from 'react-native';
import type { Answer } from '../client/partialResultLink';
import { useLastAnswer, type Options } from './useLastAnswer';

type PollingOptions<Variables> = {
  variables?: Variables;
  /** In milliseconds; 0 doesn't poll. */
  pollInterval?: number;
  skip?: boolean;
  fetchPolicy?: 'network-only' | 'no-cache';
  /** Which of the server's doors takes the query; the main one when none is named. */
  endpoint?: 'graphql-status';
};

/** Polls while the app is in the foreground, and refetches at once when it comes back. */
export function usePollingQuery<
  Data,
  Variables extends OperationVariables,
  AllowPartial extends boolean = false,
>(
  document: TypedDocumentNode<Data, Variables>,
  {
    variables,
    pollInterval = 0,
    skip = false,
    fetchPolicy = 'network-only',
    endpoint,
    allowPartial,
  }: PollingOptions<Variables> & Options<AllowPartial>,
) {
  const result = useQuery(document as TypedDocumentNode<Data>, {
    variables,
    skip,
    fetchPolicy,
    context: { endpoint },
    pollInterval: skip ? 0 : pollInterval,
    skipPollAttempt: () => AppState.currentState === 'background',
  });
  useAppState({
    skipFirstForeground: true,
    onForeground: () => {
      if (!skip) void result.refetch();
    },
  });
  const { data, error } = useLastAnswer(JSON.stringify(variables ?? null), result, {
    allowPartial,
  });
  return { ...result, error, data: data as Answer<Data, AllowPartial> | undefined };
}
