import { ApolloLink, setLogVerbosity } from '@apollo/client';
import type { HKT } from '@apollo/client/utilities';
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

/** An entry of a list, beside whose fields stand the names of those that failed. */
type Entry = Record<string, unknown> & { failedFields?: unknown[] };

/**
 * One entry that fails doesn't hide the rest of its list, and its fields stay null: the cache would ask for missing ones
 * without end.
 */
function noteFailure(entry: Entry | string | null, field: unknown) {
  if (!entry || typeof entry === 'string') return;
  const nulls = Object.keys(entry).filter((name) => entry[name] === null);
  entry.failedFields = (entry.failedFields ?? []).concat(field ?? nulls);
}

function omitFailedFields(answer: object, errors: readonly ApiError[]) {
  function omit(parent: any, [field, ...path]: readonly (string | number)[]) {
    if (!parent || typeof parent !== 'object') return;
    if (Array.isArray(parent)) {
      for (const entry of field === undefined ? parent : [parent[field as number]]) {
        noteFailure(entry, path[0]);
      }
      return;
    }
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

/** A partial result: wherever null says that there is none, undefined says that nobody knows. */
export type PartialResult<Data> = Data extends null
  ? null | undefined
  : Data extends readonly unknown[]
    ? Data
    : Data extends object
      ? { [Field in keyof Data]: PartialResult<Data[Field]> }
      : Data;

interface PartialResults extends HKT {
  return: PartialResult<this['arg1']>;
}

// Any query may get one.
declare module '@apollo/client' {
  interface TypeOverrides {
    Complete: PartialResults;
    Streaming: PartialResults;
  }
}

/** What a reader gets who allows partial results, or doesn't. */
export type Answer<Data, AllowPartial> = AllowPartial extends true ? PartialResult<Data> : Data;

/** Undefined for a partial result. Whatever decides about money takes complete ones only. */
export const ifComplete = <Answer>(answer: Answer | undefined) =>
  partialResults.has(answer as object) ? undefined : answer;

/** The record if these of its fields are known, else undefined. Null stays null: there is none. */
export function ifKnown<Entry extends object, Field extends keyof Entry>(
  record: Entry | null | undefined,
  ...fields: Field[]
) {
  type Known = Entry & { [Name in Field]: Exclude<Entry[Name], undefined> };
  const isKnown = !record || fields.every((field) => record[field] !== undefined);
  return isKnown ? (record as Known | null | undefined) : undefined;
}

/**
 * Whether one of these fields is null because it failed, in an entry of a list. Only answers that don't come through the
 * cache can tell.
 */
export const hasFailed = <Listed extends object>(entry: Listed, ...fields: (keyof Listed)[]) =>
  fields.some((field) => (entry as Entry).failedFields?.includes(field));
