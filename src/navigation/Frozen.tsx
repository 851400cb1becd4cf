import type { ReactNode } from 'react';

/** On phones the navigator itself keeps hidden tabs from drawing. */
export const Frozen = ({ children }: { children: ReactNode }) => children;
