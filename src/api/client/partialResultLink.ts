import { ApolloLink, setLogVerbosity } from '@apollo/client';
import { OperationTypeNode } from 'graphql';
import { tap } from 'rxjs';
import type { ApiError } from './errors';

/** Remembered by the object itself, as Apollo hands on an answer with gaps like any other. */
const partialResults = new WeakSet<object>();

/** The cache takes the answer next, and would log an error for each field that is left out. */
function silenceCache() {
  if (!__DEV__) return;
  setLogVerbosity('silent');
  queueMicrotask(() => setLogVerbosity('log'));
}

function omitFailedFields(answer: object, errors: readonly ApiError[]) {
  function omit(parent: any, [field, ...path]: readonly (string | number)[]) {
    // What one entry of a list lacks hides no list.
    if (!parent || typeof parent !== 'object' || Array.isArray(parent)) return;
    // An error that doesn't say where may mean every null.
    for (const name of field === undefined ? Object.keys(parent) : [field]) {
      omit(parent[name], path);
      if ((parent[name] ?? null) !== null) continue;
      delete parent[name];
      partialResults.add(answer);
    }
  }
  for (const { path = [] } of errors) omit(answer, path);
  if (partialResults.has(answer)) silenceCache();
}

/**
 * Null in a query's answer says that there is none. Where an error names it nobody knows, and the field is left out.
 * With what the cache knows of it from earlier answers, `ifComplete` gives it again.
 */
export const partialResultLink = new ApolloLink((operation, forward) =>
  operation.operationType === OperationTypeNode.QUERY
    ? forward(operation).pipe(
        tap(
          ({ data, errors }) =>
            data && errors && omitFailedFields(data, errors as readonly ApiError[]),
        ),
      )
    : forward(operation),
);

/** An answer of which all is known: half of one is none. Whoever decides about money takes no other. */
export const ifComplete = <Answer>(answer: Answer | undefined) =>
  partialResults.has(answer as object) ? undefined : answer;
