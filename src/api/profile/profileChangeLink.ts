import { ApolloLink } from '@apollo/client';
import { tap } from 'rxjs';
import { evictParts } from './member';

/**
 * Once the profile has changed, the cache is out of date. Parts that the refetch doesn't bring are evicted, or members
 * would be told to do again what they have just done.
 */
export const profileChangeLink = new ApolloLink((operation, forward) =>
  operation.getContext().hasProfileChanged
    ? forward(operation).pipe(
        tap({
          next: ({ errors = [] }) => errors.forEach(({ path }) => path && evictParts(path[2])),
          error: () => evictParts(),
        }),
      )
    : forward(operation),
);
