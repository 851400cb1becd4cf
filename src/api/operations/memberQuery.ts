import type { TypedDocumentNode } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import { named } from '../graphql';
import { useRecord } from '../records/records';
import { useLastAnswer, type Options } from './useLastAnswer';

type NoVariables = Record<string, never>;

/** For a row that takes an answer with gaps: whether it has what its readers can't do without. */
export const areKnown = (...values: unknown[]) => !values.includes(undefined);

/**
 * A query about the signed-in member that several screens make: one row says what is asked and what its readers get.
 * They get it once all of it is known, so null means that there is none. A row that only shows things may say that it
 * takes an answer with gaps (`allowPartial`): in that, what is missing isn't known.
 * The hook takes the calling screen's name, which goes in front of the operation's own, and the variables, from which
 * the document may follow. It asks the server on every visit, and nobody when nobody is signed in.
 */
export const memberQuery =
  <Data, Variables extends Record<string, unknown>, Result>(
    suffix: string,
    document:
      | TypedDocumentNode<Data, Variables>
      | ((variables: Variables) => TypedDocumentNode<Data, Variables>),
    shape: (data: Data) => Result,
    options?: Options,
  ) =>
  (caller: string, ...[variables]: Variables extends NoVariables ? [] : [Variables]) => {
    const { accessToken, account } = useRecord('auth');
    const isAuth = accessToken !== '';
    const query = typeof document === 'function' ? document(variables as Variables) : document;
    const result = useQuery(named(query, caller + suffix, account) as TypedDocumentNode<Data>, {
      variables,
      skip: !isAuth,
      fetchPolicy: 'network-only',
    });
    const { data, error } = useLastAnswer(JSON.stringify([account, variables]), result, options);
    return { ...result, error, data: isAuth && data ? shape(data) : undefined };
  };
