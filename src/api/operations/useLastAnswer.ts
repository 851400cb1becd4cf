import { NetworkStatus, type ErrorLike } from '@apollo/client';
import { useState } from 'react';
import { whole } from '../client/gapStep';

type Result<Data> = { data?: Data; error?: ErrorLike; networkStatus: NetworkStatus };

type Held<Data> = { question: string; data?: Data; error?: ErrorLike };

export type Options = {
  /** Takes half an answer until there is a whole one. What is missing in it isn't known. */
  isPartly?: boolean;
};

/**
 * What is known stays known when the same question gets no answer later on, or half of one. However many tries fail in
 * a row, they are one error, which lasts until there is an answer: whoever tells the user does so once.
 */
export function useLastAnswer<Data>(
  question: string,
  result: Result<Data>,
  { isPartly = false }: Options = {},
) {
  const [held, hold] = useState<Held<Data>>({ question });
  const known: Held<Data> = held.question === question ? held : { question };
  const half = isPartly ? (result.data ?? known.data) : undefined;
  const data = whole(result.data) ?? whole(known.data) ?? half;
  const { networkStatus } = result;
  const error = networkStatus === NetworkStatus.ready ? undefined : (known.error ?? result.error);
  if (data !== known.data || error !== known.error || known !== held) {
    hold({ question, data, error });
  }
  return { data, error };
}
