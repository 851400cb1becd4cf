import {
  deleteItemAsync,
  getItemAsync,
  setItemAsync,
  WHEN_UNLOCKED_THIS_DEVICE_ONLY,
} from 'expo-secure-store';

/** Neither a backup nor another device gets them. */
const options = { keychainAccessible: WHEN_UNLOCKED_THIS_DEVICE_ONLY };

/** The platform's secure storage. A web page has none; see the other file. */
export const secrets = {
  available: true,
  read: (key: string): Promise<string | null> => getItemAsync(key),
  write: (key: string, text: string): Promise<void> =>
    text === '' ? deleteItemAsync(key) : setItemAsync(key, text, options),
};
