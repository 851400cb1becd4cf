import { NetworkStatus, type ErrorLike } from '@apollo/client';
import { useState } from 'react';
import { apiErrors } from '../client/errors';

type Result<Data> = { data?: Data; error?: ErrorLike; networkStatus: NetworkStatus };

type Held<Data> = {
  question: string;
  /** As it came. */
  answer?: Data;
  /** The same, with what was known before in place of what failed. */
  data?: Data;
  error?: ErrorLike;
};

type Fields = Record<string | number, unknown>;

/** Puts back what was known of a field that failed, for which the answer says null. */
function restore(data: unknown, known: unknown, [field, ...path]: (string | number)[]): unknown {
  if (data === null || field === undefined) return known ?? data;
  // The same place in another answer's list may be another entry's.
  if (Array.isArray(data)) return data;
  const [now, before] = [data as Fields, known as Fields | undefined];
  return { ...now, [field]: restore(now[field], before?.[field], path) };
}

const complete = <Data>(answer: Data, known: Data | undefined, error: unknown) =>
  apiErrors(error).reduce<unknown>(
    (data, { path = [] }) => restore(data, known, [...path]),
    answer,
  ) as Data;

/**
 * What is known stays known when the same question gets no answer later on. However many tries fail in a row, they are
 * one error, which lasts until there is an answer: whoever tells the user does so once.
 */
export function useLastAnswer<Data>(question: string, result: Result<Data>) {
  const [held, hold] = useState<Held<Data>>({ question });
  const known: Held<Data> = held.question === question ? held : { question };
  const { data: answer = known.answer, networkStatus } = result;
  const error = networkStatus === NetworkStatus.ready ? undefined : (known.error ?? result.error);
  const isNew = answer !== known.answer || error !== known.error;
  const data = isNew ? complete(answer, known.data, result.error) : known.data;
  if (isNew || known !== held) hold({ question, answer, data, error });
  return { data, error };
}
