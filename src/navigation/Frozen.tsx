import { useIsFocused } from '@react-navigation/native';
import { Suspense, use, useEffect, useState, type ReactNode } from 'react';

const forever = new Promise<never>(() => {});

function Held({ isHeld, children }: { isHeld: boolean; children: ReactNode }) {
  if (isHeld) use(forever);
  return children;
}

/** Keeps a hidden tab's screens as they are, without drawing them, whatever changes under them. */
export function Frozen({ children }: { children: ReactNode }) {
  const isFocused = useIsFocused();
  // The screens are drawn once more when they are left, so that they learn of it. `useDeferredValue` would leave it at
  // that: React never hides for a deferred value what is on screen.
  const [wasFocused, setWasFocused] = useState(isFocused);
  // oxlint-disable-next-line react/set-state-in-effect
  useEffect(() => setWasFocused(isFocused), [isFocused]);
  return (
    <Suspense fallback={null}>
      <Held isHeld={!isFocused && !wasFocused}>{children}</Held>
    </Suspense>
  );
}
