import type { TypedDocumentNode } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import type { Answer } from '../client/partialResultLink';
import { named } from '../graphql';
import { useRecord } from '../records/records';
import { useLastAnswer, type Options } from './useLastAnswer';

type NoVariables = Record<string, never>;

/**
 * Makes the hook for a query about the signed-in member. Its readers get complete results only, so null means that
 * there is none. With `allowPartial` they get partial ones too, in which undefined means unknown; `ifKnown` demands what
 * they can't do without.
 *
 * The hook takes the calling screen's name, which goes in front of the operation's own, and the variables, from which
 * the document may follow. It skips the cache on every visit, and sends nothing while nobody is signed in.
 */
export const memberQuery =
  <Data, Variables extends Record<string, unknown>, Result, AllowPartial extends boolean = false>(
    suffix: string,
    document:
      | TypedDocumentNode<Data, Variables>
      | ((variables: Variables) => TypedDocumentNode<Data, Variables>),
    shape: (data: Answer<Data, AllowPartial>) => Result,
    options?: Options<AllowPartial>,
  ) =>
  (caller: string, ...[variables]: Variables extends NoVariables ? [] : [Variables]) => {
    const { accessToken, account } = useRecord('auth');
    const isAuth = accessToken !== '';
    const query = typeof document === 'function' ? document(variables as Variables) : document;
    const result = useQuery(named(query, caller + suffix, account) as TypedDocumentNode<Data>, {
      variables,
      skip: !isAuth,
      fetchPolicy: options?.latestOnly ? 'no-cache' : 'network-only',
      // Whoever comes back would get the answer to what was asked before.
      context: { queryDeduplication: !options?.latestOnly },
    });
    const { data, error } = useLastAnswer(JSON.stringify([account, variables]), result, options);
    return {
      ...result,
      error,
      // Unlike `refetch`, this gives up what is still on its way: it may come last.
      refetch: options?.latestOnly ? () => result.observable.reobserve() : result.refetch,
      data: isAuth && data ? shape(data as Answer<Data, AllowPartial>) : undefined,
    };
  };
