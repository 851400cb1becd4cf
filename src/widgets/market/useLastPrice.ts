import { useState } from 'react';

/** The latest price that was known, since not every answer brings one; an empty text before the first. */
export function useLastPrice(price: string | undefined, first = '') {
  const [last, setLast] = useState(first);
  if (price !== undefined && price !== last) setLast(price);
  return price ?? last;
}
