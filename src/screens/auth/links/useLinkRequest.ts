import { useEffect, useEffectEvent, useState } from 'react';
import type { Outcome } from '@/api/operations/mutation';

/**
 * Sends what a mailed link asks for, once for each token, as soon as its page is open. Gives nothing until that has
 * ended.
 */
export function useLinkRequest<Data>(token: string, request: () => Promise<Outcome<Data>>) {
  const [ended, setEnded] = useState<{ token: string; outcome: Outcome<Data> }>();
  const send = useEffectEvent(request);
  useEffect(() => {
    if (token) void send().then((outcome) => setEnded({ token, outcome }));
  }, [token]);
  return ended?.token === token ? ended.outcome : undefined;
}
