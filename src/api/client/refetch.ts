import { graphQLClient } from './client';

/** Asks again for whatever screens still wait for after the server was out of reach. */
export function refetchFailedQueries() {
  void graphQLClient.refetchQueries({
    include: 'active',
    onQueryUpdated: (query) => query.getCurrentResult().error !== undefined,
  });
}
