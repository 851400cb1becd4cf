import { NetworkStatus, type ErrorLike } from '@apollo/client';
import { useState } from 'react';

type Result<Data> = { data?: Data; error?: ErrorLike; networkStatus: NetworkStatus };

/**
 * What is known stays known when the same question gets no answer later on. However many tries fail in a row, they are
 * one error, which lasts until there is an answer: whoever tells the user does so once.
 */
export function useLastAnswer<Data>(question: string, result: Result<Data>) {
  const [held, hold] = useState<{ question: string; data?: Data; error?: ErrorLike }>({ question });
  const known = held.question === question ? held : { question };
  const latest = {
    question,
    data: result.data ?? known.data,
    error: result.networkStatus === NetworkStatus.ready ? undefined : (known.error ?? result.error),
  };
  const { data, error } = latest;
  if (held.question !== question || held.data !== data || held.error !== error) hold(latest);
  return { data, error };
}
