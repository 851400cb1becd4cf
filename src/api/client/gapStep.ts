import { ApolloLink, setLogVerbosity } from '@apollo/client';
import { OperationTypeNode } from 'graphql';
import { tap } from 'rxjs';
import type { ApiError } from './errors';

/** Remembered by the object itself, as Apollo hands on an answer with gaps like any other. */
const halves = new WeakSet<object>();

/** The cache takes the answer next, and would log an error for each field that is left out. */
function hushCache() {
  if (!__DEV__) return;
  setLogVerbosity('silent');
  queueMicrotask(() => setLogVerbosity('log'));
}

function leaveGaps(answer: object, errors: readonly ApiError[]) {
  function leave(parent: any, [field, ...path]: readonly (string | number)[]) {
    // What one entry of a list lacks hides no list.
    if (!parent || typeof parent !== 'object' || Array.isArray(parent)) return;
    // An error that doesn't say where may mean every null.
    for (const name of field === undefined ? Object.keys(parent) : [field]) {
      leave(parent[name], path);
      if ((parent[name] ?? null) !== null) continue;
      delete parent[name];
      halves.add(answer);
    }
  }
  for (const { path = [] } of errors) leave(answer, path);
  if (halves.has(answer)) hushCache();
}

/**
 * Null in a query's answer says that there is none. Where an error names it nobody knows, and the field is left out.
 * With what the cache knows of it from earlier answers, this one is `whole` again.
 */
export const gapStep = new ApolloLink((operation, forward) =>
  operation.operationType === OperationTypeNode.QUERY
    ? forward(operation).pipe(
        tap(({ data, errors }) => data && errors && leaveGaps(data, errors as readonly ApiError[])),
      )
    : forward(operation),
);

/** An answer of which all is known: half of one is none. Whoever decides about money takes no other. */
export const whole = <Answer>(answer: Answer | undefined) =>
  halves.has(answer as object) ? undefined : answer;
