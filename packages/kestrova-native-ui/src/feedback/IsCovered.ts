import { createContext } from 'react';

/** Whether something lies over the whole app that its modals know nothing of, such as a lock. */
export const IsCovered = createContext(false);
