import { useIsFocused, useNavigationState, useRoute } from '@react-navigation/native';
import { Suspense, use, useEffect, useState, type ReactNode } from 'react';
import { Platform } from 'react-native';

/** Enough for a page that a link has opened to load first. */
const OPENING_MS = 1000;

const forever = new Promise<never>(() => {});
/** React doesn't wait for what calls itself fulfilled. */
const atOnce = Object.assign(Promise.resolve(), { status: 'fulfilled' as const, value: undefined });

function Held({ isHeld, children }: { isHeld: boolean; children: ReactNode }) {
  // In every render: React warns of a `use` that comes and goes. For a promise that is thrown it renders without end.
  use(isHeld ? forever : atOnce);
  return children;
}

/** Keeps a hidden tab's screens as they are, without drawing them, whatever changes under them. */
export function Frozen({ children }: { children: ReactNode }) {
  const isFocused = useIsFocused();
  // A screen above all tabs takes the focus from the tab beneath, which is still in sight, or soon again.
  const { key } = useRoute();
  const isChosen = useNavigationState(({ routes, index }) => routes[index]?.key === key);
  // The screens render once more when they are left, so that they learn of it. `useDeferredValue` would leave them in
  // sight: React hides nothing for a deferred value. A tab beneath a page that a link has opened isn't rendered until
  // somebody goes there, so that the page needn't wait for it.
  const [isKept, setIsKept] = useState(isFocused);
  useEffect(
    // oxlint-disable-next-line react/set-state-in-effect
    () => setIsKept((was) => isChosen && (was || isFocused)),
    [isChosen, isFocused],
  );
  // But on an iPhone a swipe can draw the page aside, and then the tab is in sight.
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
