import { NetworkStatus, type ErrorLike } from '@apollo/client';
import { useState } from 'react';
import { ifComplete } from '../client/partialResultLink';

type Result<Data> = { data?: Data; error?: ErrorLike; networkStatus: NetworkStatus };

type Held<Data> = { key: string; data?: Data; error?: ErrorLike };

export type Options<AllowPartial = boolean> = {
  /** Takes partial results, too. What fails is undefined, unless the query uses the cache and that has known it. */
  allowPartial?: AllowPartial;
  /** For what members agree to: nothing older stands in for what fails now, neither from the cache nor from here. */
  latestOnly?: boolean;
};

/**
 * Keeps the last result when a later request with the same `key` fails, or gets a partial one that isn't allowed. However
 * many of them fail in a row, they count as one error until there is an answer, so that the user is told once.
 */
export function useLastAnswer<Data>(
  key: string,
  result: Result<Data>,
  { allowPartial = false, latestOnly = false }: Options = {},
) {
  const [held, hold] = useState<Held<Data>>({ key });
  const known: Held<Data> = held.key === key ? held : { key };
  const last = latestOnly ? undefined : known.data;
  const data = (allowPartial ? result.data : ifComplete(result.data)) ?? last;
  const { networkStatus } = result;
  const error = networkStatus === NetworkStatus.ready ? undefined : (known.error ?? result.error);
  if (data !== known.data || error !== known.error || known !== held) {
    hold({ key, data, error });
  }
  return { data, error };
}
