import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import type { DocumentNode } from 'graphql';
import type { TextKey } from '@/texts/texts';
import { graphQLClient } from '../client/client';
import { named } from '../graphql';
import { SIMPLE_USER_QUERY } from '../profile/operations';

type Options<Variables> = {
  /** Which of the server's doors takes the operation; the main one when none is named. */
  endpoint?: 'auth' | 'onboard';
  /** How long to wait for an answer, in milliseconds, where that takes longer than usual: an upload. */
  timeout?: number;
  /** The token to send it with, where the device may have forgotten it by then. */
  tokenOf?: (variables: Variables) => string;
  /** What the user reads when the server says no without a reason; "Failed" unless told otherwise. */
  refusal?: TextKey;
  /** Queries to refetch after the change. */
  refetch?: DocumentNode[];
  /** The variables of those queries, out of what was sent. */
  refetchWith?: (variables: Variables) => OperationVariables;
};

/**
 * What came of a mutation: its data if it succeeded, else the error. Before money is sent again, `isUnknown(error)`
 * tells whether it may have been sent already.
 */
export type Outcome<Data> =
  { data: Data; error?: undefined } | { data?: undefined; error: unknown };

/** Makes an `Outcome` of a promise that may reject. */
export const outcomeOf = <Data>(asked: Promise<Data>): Promise<Outcome<Data>> =>
  asked.then(
    (data) => ({ data }),
    (error: unknown) => ({ error }),
  );

/**
 * Makes the function that sends a mutation, and never throws. It takes the calling screen's name, which goes in front
 * of the operation's own ('' where the server knows the operation by that alone), and the variables.
 */
export const mutation =
  <Data, Variables extends OperationVariables>(
    suffix: string,
    document: TypedDocumentNode<Data, Variables>,
    { refetch = [], refetchWith, ...context }: Options<Variables> = {},
  ) =>
  async (caller: string, variables: Variables): Promise<Outcome<Data>> => {
    try {
      const { data, error } = await graphQLClient.mutate({
        mutation: named(document, caller + suffix) as TypedDocumentNode<Data>,
        variables,
        context,
        refetchQueries: refetch.map((query) => ({
          query,
          variables: refetchWith?.(variables),
          // Otherwise Apollo may deduplicate it with one from before the change.
          context: { queryDeduplication: false, hasProfileChanged: query === SIMPLE_USER_QUERY },
        })),
      });
      return error ? { error } : { data: data as Data };
    } catch (error) {
      return { error };
    }
  };
