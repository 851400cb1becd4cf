import { useEffect, useEffectEvent, useRef } from 'react';

type Completion = {
  value: string;
  length: number;
  /** Milliseconds in which the last character can be seen before something happens to the code. */
  delay: number;
  onComplete?: () => void;
};

/** Runs `onComplete` when a change has made a code complete, unless it changes again or its field goes. */
export function useCompletion({ value, length, delay, onComplete }: Completion) {
  const checked = useRef(value);
  const complete = useEffectEvent(() => onComplete?.());
  useEffect(() => {
    if (checked.current === value) return;
    checked.current = value;
    if (value.length !== length) return;
    const timer = setTimeout(complete, delay);
    return () => clearTimeout(timer);
  }, [value, length, delay]);
}
