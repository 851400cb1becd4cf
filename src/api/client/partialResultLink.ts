import { ApolloLink, setLogVerbosity } from '@apollo/client';
import { OperationTypeNode } from 'graphql';
import { tap } from 'rxjs';
import type { ApiError } from './errors';

/** Marks partial results: Apollo passes them on like complete ones. */
const partialResults = new WeakSet<object>();

/** The cache would log an error for each missing field. */
function silenceCache() {
  if (!__DEV__) return;
  setLogVerbosity('silent');
  queueMicrotask(() => setLogVerbosity('log'));
}

function omitFailedFields(answer: object, errors: readonly ApiError[]) {
  function omit(parent: any, [field, ...path]: readonly (string | number)[]) {
    // One entry that fails doesn't hide the rest of its list.
    if (!parent || typeof parent !== 'object' || Array.isArray(parent)) return;
    // An error without a path may have caused any null.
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
 * Null in a query's answer says that there is none. Where an error caused it, nobody knows: the field is removed, and
 * Apollo fills it from the cache if it can.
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

/** Undefined for a partial result. Whatever decides about money takes complete ones only. */
export const ifComplete = <Answer>(answer: Answer | undefined) =>
  partialResults.has(answer as object) ? undefined : answer;
