import { useState } from 'react';

type Prices = Record<string, string | undefined>;

/** The latest of several prices that were known, by name, since not every answer brings them all. */
export function useLastPrices(prices: Prices, first: Prices = {}) {
  const [last, setLast] = useState(first);
  const latest = { ...last };
  for (const [name, price] of Object.entries(prices)) latest[name] = price ?? last[name];
  if (Object.entries(latest).some(([name, price]) => price !== last[name])) setLast(latest);
  return latest;
}

/** The same for one price; an empty text before the first. */
export const useLastPrice = (price: string | undefined, first = '') =>
  useLastPrices({ price }, { price: first }).price ?? '';
