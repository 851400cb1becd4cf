import { SIMPLE_USER_QUERY } from '../profile/documents';
import { getIsAuth } from '../records/session';
import { graphQLClient } from './client';

/** Asks again for whatever screens still wait for after the server was out of reach. */
export function refetchFailedQueries() {
  void graphQLClient.refetchQueries({
    include: 'active',
    onQueryUpdated: (query) => query.getCurrentResult().error !== undefined,
  });
  // It is asked for at the start, and most screens only read the cache.
  if (getIsAuth()) void graphQLClient.query({ query: SIMPLE_USER_QUERY });
}
