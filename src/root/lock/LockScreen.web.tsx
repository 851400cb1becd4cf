import type { ReactNode } from 'react';

/** A passcode can only be set on a phone. */
export const LockScreen = ({ children }: { children: ReactNode }) => children;
