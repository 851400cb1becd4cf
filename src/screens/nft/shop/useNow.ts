import { useEffect, useState } from 'react';

/** The longest that a browser waits; beyond it a timer runs out at once. */
const LONGEST_WAIT = 2 ** 31 - 1;

/** The current time. Whoever reads it is drawn again just after each of the moments. */
export function useNow(...moments: (number | undefined)[]) {
  const [now, setNow] = useState(Date.now);
  const next = Math.min(...moments.map((moment) => (moment && moment >= now ? moment : Infinity)));
  useEffect(() => {
    if (next === Infinity) return;
    const wait = Math.min(next + 1 - Date.now(), LONGEST_WAIT);
    const timer = setTimeout(() => setNow(Date.now()), wait);
    return () => clearTimeout(timer);
  }, [next, now]);
  return now;
}
