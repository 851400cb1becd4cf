import { useEffect, useState, type ReactNode } from 'react';
import { getSessionNumber } from '@/api/records/session';

/** In which session each page has opened. */
const sessions = new Map<string, number>();

function belongsHere(page: string) {
  const session = getSessionNumber();
  if (!sessions.has(page)) sessions.set(page, session);
  return sessions.get(page) === session;
}

/**
 * The browser's ways back and forward lead to pages as they were left, with all that they had been given. After its
 * member has gone, such a page is loaded anew: nothing but its address comes back.
 */
export function SessionBound({ page, children }: { page: string; children: ReactNode }) {
  const [isOurs] = useState(() => belongsHere(page));
  useEffect(() => {
    if (!isOurs) window.location.reload();
  }, [isOurs]);
  return isOurs && children;
}
