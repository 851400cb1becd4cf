import { ApolloClient, ApolloLink } from '@apollo/client';
import { IS_LOCAL } from '@/services/environment';
import { cache } from './cache';
import { errorLink } from './errorLink';
import {
  headers,
  operationLog,
  persistedQueries,
  queryRetries,
  secretQueries,
  timeLimit,
  transport,
} from './links';
import { memberLink } from './memberLink';
import { missingResultLink } from './missingResultLink';
import { partialResultLink } from './partialResultLink';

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
    memberLink,
    errorLink,
    // What it finds done, or maybe done, is never repeated with another token.
    missingResultLink,
    partialResultLink,
    timeLimit,
    queryRetries,
    headers,
    transport,
  ]),
  defaultOptions,
});
