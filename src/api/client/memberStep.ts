import { ApolloLink } from '@apollo/client';
import { mergeMap, of, type Observable } from 'rxjs';
import { getSessionNumber } from '../records/session';
import { MEMBER_FIELDS } from './cache';

const isMembers = ({ data }: ApolloLink.Result) =>
  Object.keys(data ?? {}).some((field) => MEMBER_FIELDS.includes(field));

/**
 * Drops an answer with a member's data that arrives after that member has left: it would lie in the cache for
 * whoever comes next. They may wait for the same answer already, so the server is asked again.
 */
function ask(
  operation: ApolloLink.Operation,
  forward: ApolloLink.ForwardFunction,
): Observable<ApolloLink.Result> {
  const session = getSessionNumber();
  return forward(operation).pipe(
    mergeMap((result) =>
      session === getSessionNumber() || !isMembers(result) ? of(result) : ask(operation, forward),
    ),
  );
}

export const memberStep = new ApolloLink(ask);
