import { NetworkStatus, type ErrorLike } from '@apollo/client';
import { useState } from 'react';
import { apiErrors } from '../client/errors';

type Result<Data> = { data?: Data; error?: ErrorLike; networkStatus: NetworkStatus };

type Held<Data> = {
  question: string;
  /** As it came, and with what was known before in place of what failed. */
  answer?: Data;
  data?: Data;
  error?: ErrorLike;
};

type Fields = Record<string | number, unknown>;

/** Of a field that failed the answer says null; what was known of it still counts. */
function keep(known: unknown, data: unknown, [field, ...path]: (string | number)[]): unknown {
  if (data === null || field === undefined) return known ?? data;
  // Another answer's list may have other entries.
  if (Array.isArray(data)) return data;
  const [before, now] = [known as Fields | undefined, data as Fields];
  return { ...now, [field]: keep(before?.[field], now[field], path) };
}

/**
 * What is known stays known when the same question gets no answer later on. However many tries fail in a row, they are
 * one error, which lasts until there is an answer: whoever tells the user does so once.
 */
export function useLastAnswer<Data>(question: string, result: Result<Data>) {
  const [held, hold] = useState<Held<Data>>({ question });
  require('fs').appendFileSync('/tmp/ula.log', JSON.stringify([question, result.data, String(result.error), result.networkStatus]) + '\n');
  const known: Held<Data> = held.question === question ? held : { question };
  const { data: answer = known.answer } = result;
  const error =
    result.networkStatus === NetworkStatus.ready ? undefined : (known.error ?? result.error);
  if (held.question === question && held.answer === answer && held.error === error) return held;
  const latest = { question, answer, error, data: known.data };
  if (answer !== known.answer) {
    latest.data = apiErrors(result.error).reduce<unknown>(
      (data, { path = [] }) => keep(known.data, data, [...path]),
      answer,
    ) as Data;
  }
  hold(latest);
  return latest;
}
