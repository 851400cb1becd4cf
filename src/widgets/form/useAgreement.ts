import { useState } from 'react';

/** A member's tick, which goes when the terms change. They are undefined while they aren't known. */
export function useAgreement(terms: readonly unknown[] | undefined) {
  const [isAgreed, setIsAgreed] = useState(false);
  const shown = terms && JSON.stringify(terms);
  const [last, setLast] = useState(shown);
  if (shown !== undefined && shown !== last) {
    setLast(shown);
    // One that was given before the first terms came counts for them.
    if (last !== undefined) setIsAgreed(false);
  }
  return [isAgreed, setIsAgreed] as const;
}
