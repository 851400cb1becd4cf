import { useIsFocused, useNavigationState, useRoute } from '@react-navigation/native';
import { Suspense, useEffect, useState, type ReactNode } from 'react';
import { Platform } from 'react-native';

/** By then a page that an address has opened has what it needs. */
const OPENING_MS = 1000;

const forever = new Promise<never>(() => {});

function Held({ isHeld, children }: { isHeld: boolean; children: ReactNode }) {
  // Not by `use`: React wants that in each drawing, or in none.
  if (isHeld) throw forever;
  return children;
}

/** Keeps a hidden tab's screens as they are, without drawing them, whatever changes under them. */
export function Frozen({ children }: { children: ReactNode }) {
  const isFocused = useIsFocused();
  // What opens above all tabs takes the focus from the one beneath, which is still in sight, or soon again.
  const { key } = useRoute();
  const isChosen = useNavigationState(({ routes, index }) => routes[index]?.key === key);
  // The screens are drawn once more when they are left, so that they learn of it. `useDeferredValue` would leave it at
  // that: React never hides for a deferred value what is on screen. A tab beneath a page that an address has opened
  // waits until somebody goes there: it would only keep that page waiting.
  const [isKept, setIsKept] = useState(isFocused);
  useEffect(
    // oxlint-disable-next-line react/set-state-in-effect
    () => setIsKept((was) => isChosen && (was || isFocused)),
    [isChosen, isFocused],
  );
  // But an iPhone's finger can draw the page aside, and then the tab is in sight.
  useEffect(() => {
    if (Platform.OS !== 'ios' || !isChosen) return;
    const timer = setTimeout(() => setIsKept(true), OPENING_MS);
    return () => clearTimeout(timer);
  }, [isChosen]);
  return (
    <Suspense fallback={null}>
      <Held isHeld={!isFocused && !isKept}>{children}</Held>
    </Suspense>
  );
}
