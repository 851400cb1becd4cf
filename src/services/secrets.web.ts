import type { secrets as native } from './secrets';

export const secrets: typeof native = {
  available: false,
  read: async () => null,
  write: async () => {},
};
