import { ApolloClient, ApolloLink } from '@apollo/client';
import { IS_LOCAL } from '@/services/environment';
import { profileChangeLink } from '../profile/profileChangeLink';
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
  // By default a refetch drops those fields of an object that only other queries select.
  watchQuery: { errorPolicy: 'all', refetchWritePolicy: 'merge' },
  mutate: { errorPolicy: 'all' },
} as const;

/** The one way to the server. Errors are delivered beside the data, never thrown. */
export const graphQLClient = new ApolloClient({
  cache,
  link: ApolloLink.from([
    ...(IS_LOCAL ? [operationLog] : []),
    persistedQueries,
    secretQueries,
    memberLink,
    errorLink,
    // Comes after `errorLink`, which therefore never retries a mutation that is done, or may be.
    missingResultLink,
    profileChangeLink,
    partialResultLink,
    timeLimit,
    queryRetries,
    headers,
    transport,
  ]),
  defaultOptions,
});
