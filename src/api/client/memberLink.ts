import { ApolloLink } from '@apollo/client';
import { OperationTypeNode } from 'graphql';
import { mergeMap, of, type Observable } from 'rxjs';
import { getSessionNumber } from '../records/session';

/**
 * Drops an answer that comes after the member has changed, as it would end up in the next member's cache. The query is
 * sent again, because Apollo may have deduplicated one of the next member with it.
 */
function ask(
  operation: ApolloLink.Operation,
  forward: ApolloLink.ForwardFunction,
): Observable<ApolloLink.Result> {
  const session = getSessionNumber();
  return forward(operation).pipe(
    mergeMap((result) => (session === getSessionNumber() ? of(result) : ask(operation, forward))),
  );
}

export const memberLink = new ApolloLink((operation, forward) =>
  operation.operationType === OperationTypeNode.QUERY
    ? ask(operation, forward)
    : forward(operation),
);
