import { ApolloLink } from '@apollo/client';
import { map } from 'rxjs';
import { getSessionNumber } from '../records/session';
import { MEMBER_FIELDS } from './cache';

/**
 * Drops an answer with a member's data that arrives after that member has left: it would lie in the cache for
 * whoever comes next.
 */
export const memberStep = new ApolloLink((operation, forward) => {
  const session = getSessionNumber();
  return forward(operation).pipe(
    map((result) => {
      const isMembers = Object.keys(result.data ?? {}).some((field) =>
        MEMBER_FIELDS.includes(field),
      );
      if (session === getSessionNumber() || !isMembers) return result;
      return { errors: [{ message: '' }] };
    }),
  );
});
