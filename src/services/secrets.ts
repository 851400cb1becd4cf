import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

/** The platform's secure storage. A web page has none; see the other file. */
export const secrets = {
  available: true,
  read: (key: string): Promise<string | null> => getItemAsync(key),
  write: (key: string, text: string): Promise<void> =>
    text === '' ? deleteItemAsync(key) : setItemAsync(key, text),
};
