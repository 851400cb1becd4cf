import { ApolloClient, ApolloLink } from '@apollo/client';
import { IS_LOCAL } from '@/services/environment';
import { cache } from './cache';
import { doneStep } from './doneStep';
import { errorStep } from './errorStep';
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

/** The one road to the server. Errors are delivered beside the data, never raised. */
export const graphQLClient = new ApolloClient({
  cache,
  link: ApolloLink.from([
    ...(IS_LOCAL ? [operationLog] : []),
    persistedQueries,
    secretQueries,
    memberStep,
    doneStep,
    errorStep,
    timeLimit,
    queryRetries,
    headers,
    transport,
  ]),
  defaultOptions: {
    query: { errorPolicy: 'all' },
    watchQuery: { errorPolicy: 'all' },
    mutate: { errorPolicy: 'all' },
  },
});
