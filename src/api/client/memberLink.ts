import { ApolloLink } from '@apollo/client';
import { OperationTypeNode } from 'graphql';
import { mergeMap, of, type Observable } from 'rxjs';
import { getSessionNumber } from '../records/session';

/**
 * Drops what a query answers after the member has changed: it was for the one who left, and would lie in the cache for
 * whoever came. They may wait for the same answer already, so the server is asked again.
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
