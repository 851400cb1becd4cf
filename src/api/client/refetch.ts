import { SIMPLE_USER_QUERY } from '../profile/operations';
import { getIsAuth } from '../records/session';
import { graphQLClient } from './client';

/** Refetches what failed while the server was out of reach. */
export function refetchFailedQueries() {
  void graphQLClient.refetchQueries({
    include: 'active',
    onQueryUpdated: (query) => query.getCurrentResult().error !== undefined,
  });
  // Most screens only read the profile from the cache, so no active query refetches it.
  if (getIsAuth()) void graphQLClient.query({ query: SIMPLE_USER_QUERY });
}
