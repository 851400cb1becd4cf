import { NetworkStatus, type ErrorLike } from '@apollo/client';
import { useState } from 'react';
import { ifComplete } from '../client/partialResultLink';

type Result<Data> = { data?: Data; error?: ErrorLike; networkStatus: NetworkStatus };

type Held<Data> = { key: string; data?: Data; error?: ErrorLike };

export type Options = {
  /** Takes half an answer until there is a whole one. What is missing in it isn't known. */
  allowPartial?: boolean;
};

/**
 * What is known stays known when the same question gets no answer later on, or half of one. However many tries fail in
 * a row, they are one error, which lasts until there is an answer: whoever tells the user does so once.
 */
export function useLastAnswer<Data>(
  key: string,
  result: Result<Data>,
  { allowPartial = false }: Options = {},
) {
  const [held, hold] = useState<Held<Data>>({ key });
  const known: Held<Data> = held.key === key ? held : { key };
  const partial = allowPartial ? (result.data ?? known.data) : undefined;
  const data = ifComplete(result.data) ?? ifComplete(known.data) ?? partial;
  const { networkStatus } = result;
  const error = networkStatus === NetworkStatus.ready ? undefined : (known.error ?? result.error);
  if (data !== known.data || error !== known.error || known !== held) {
    hold({ key, data, error });
  }
  return { data, error };
}
