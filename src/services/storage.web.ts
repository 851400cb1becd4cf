import type { storage as native } from './storage';

export const storage: typeof native = {
  read: async (key) => localStorage.getItem(key),
  write: async (key, text) => localStorage.setItem(key, text),
  remove: async (key) => localStorage.removeItem(key),
  clear: async () => localStorage.clear(),
  onWrittenElsewhere: (key, listener) =>
    window.addEventListener('storage', (event) => {
      // There is no key when everything was removed at once.
      if (event.key === key || event.key === null) listener();
    }),
  onLeaving: (listener) => window.addEventListener('pagehide', listener),
};
