import type { ReactNode } from 'react';

/** On phones a page that has closed is gone. */
export const SessionBound = ({ children }: { page: string; children: ReactNode }) => children;
