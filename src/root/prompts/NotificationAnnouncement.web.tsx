import type { ReactNode } from 'react';

/** A web page gets no pushes, so there is nothing to announce. */
export const NotificationAnnouncement = ({ children }: { children: ReactNode }) => children;
