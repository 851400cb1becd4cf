import { useIsFocused } from '@react-navigation/native';
import { Suspense, use, type ReactNode } from 'react';

const forever = new Promise<never>(() => {});

function Held({ isHeld, children }: { isHeld: boolean; children: ReactNode }) {
  if (isHeld) use(forever);
  return children;
}

/** Keeps a hidden tab's screens as they are, without drawing them, whatever changes under them. */
export const Frozen = ({ children }: { children: ReactNode }) => (
  <Suspense fallback={null}>
    <Held isHeld={!useIsFocused()}>{children}</Held>
  </Suspense>
);
