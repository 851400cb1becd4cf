import { ApolloClient, ApolloLink } from '@apollo/client';
import { IS_LOCAL } from '@/services/environment';
import { cache } from './cache';
import { doneStep } from './doneStep';
import { errorStep } from './errorStep';
import { gapStep } from './gapStep';
import {
  headers,
  operationLog,
  persistedQueries,
  queryRetries,
  secretQueries,
  timeLimit,
  transport,
} from './links';
import { memberStep } from './memberStep';

declare module '@apollo/client' {
  namespace ApolloClient {
    namespace DeclareDefaultOptions {
      interface Query {
        errorPolicy: 'all';
      }
      interface WatchQuery {
        errorPolicy: 'all';
      }
      interface Mutate {
        errorPolicy: 'all';
      }
    }
  }
}

export const defaultOptions = {
  query: { errorPolicy: 'all' },
  // Asked again, a query would else take from the cache what only others know of the same object.
  watchQuery: { errorPolicy: 'all', refetchWritePolicy: 'merge' },
  mutate: { errorPolicy: 'all' },
} as const;

/** The one road to the server. Errors are delivered beside the data, never raised. */
export const graphQLClient = new ApolloClient({
  cache,
  link: ApolloLink.from([
    ...(IS_LOCAL ? [operationLog] : []),
    persistedQueries,
    secretQueries,
    memberStep,
    errorStep,
    // What it finds done, or maybe done, is never repeated with another token.
    doneStep,
    gapStep,
    timeLimit,
    queryRetries,
    headers,
    transport,
  ]),
  defaultOptions,
});
