import type { storage as native } from './storage';

export const storage: typeof native = {
  read: async (key) => localStorage.getItem(key),
  write: async (key, text) => localStorage.setItem(key, text),
  remove: async (key) => localStorage.removeItem(key),
  onWrittenElsewhere: (key, listener) =>
    window.addEventListener('storage', (event) => {
      if (event.key === key) listener();
    }),
};
