import { useNavigationState, useRoute } from '@react-navigation/native';
import { Suspense, use, useEffect, useState, type ReactNode } from 'react';

const forever = new Promise<never>(() => {});

function Held({ isHeld, children }: { isHeld: boolean; children: ReactNode }) {
  if (isHeld) use(forever);
  return children;
}

/** Keeps a hidden tab's screens as they are, without drawing them, whatever changes under them. */
export function Frozen({ children }: { children: ReactNode }) {
  // Not `useIsFocused`: what opens above all tabs would empty the one beneath, which is still in sight, or soon again.
  const { key } = useRoute();
  const isChosen = useNavigationState(({ routes, index }) => routes[index]?.key === key);
  // The screens are drawn once more when they are left, so that they learn of it. `useDeferredValue` would leave it at
  // that: React never hides for a deferred value what is on screen.
  const [wasChosen, setWasChosen] = useState(isChosen);
  // oxlint-disable-next-line react/set-state-in-effect
  useEffect(() => setWasChosen(isChosen), [isChosen]);
  return (
    <Suspense fallback={null}>
      <Held isHeld={!isChosen && !wasChosen}>{children}</Held>
    </Suspense>
  );
}
