import { ApolloLink, setLogVerbosity } from '@apollo/client';
import type { HKT } from '@apollo/client/utilities';
import { OperationTypeNode } from 'graphql';
import { tap } from 'rxjs';
import type { ApiError } from './errors';

/** Marks partial results, and lists in which an entry failed: Apollo passes them on like complete ones. */
const partialResults = new WeakSet<object>();

/** The cache would log an error for each missing field. */
function silenceCache() {
  if (!__DEV__) return;
  setLogVerbosity('silent');
  queueMicrotask(() => setLogVerbosity('log'));
}

type Path = readonly (string | number)[];

/**
 * One entry that fails doesn't hide the rest of its list. What failed in it stays null, since the cache would ask for
 * missing fields without end, and its name stands beside the fields. Tells whether there was anything.
 */
function noteFailure(part: any, [field, ...path]: Path): boolean {
  if (part === null) return true;
  if (typeof part !== 'object') return false;
  const fields = field === undefined ? Object.keys(part) : [field];
  const failed = fields.filter((name) => noteFailure(part[name], path));
  if (failed.length === 0) return false;
  if (!Array.isArray(part)) part.failedFields = [...(part.failedFields ?? []), ...failed];
  else if (failed.some((index) => part[Number(index)] === null)) partialResults.add(part);
  return true;
}

function omitFailedFields(answer: object, errors: readonly ApiError[]) {
  function omit(parent: any, path: Path) {
    if (!parent || typeof parent !== 'object') return;
    if (Array.isArray(parent)) {
      noteFailure(parent, path);
      return;
    }
    const [field, ...rest] = path;
    // An error without a path may have caused any null.
    for (const name of field === undefined ? Object.keys(parent) : [field]) {
      omit(parent[name], rest);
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

/** Undefined for a partial result, or list. Whatever decides about money takes complete ones only. */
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
 * Whether one of these fields is null because it failed, or something in it is, in an entry of a list. Only answers that
 * don't come through the cache can tell.
 */
export const hasFailed = <Entry extends object>(entry: Entry, ...fields: (keyof Entry)[]) => {
  const { failedFields } = entry as { failedFields?: unknown[] };
  return fields.some((field) => failedFields?.includes(field));
};
