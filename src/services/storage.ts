import AsyncStorage from '@react-native-async-storage/async-storage';

/** Small texts that outlive the app's run. */
export const storage = {
  read: (key: string): Promise<string | null> => AsyncStorage.getItem(key),
  write: (key: string, text: string): Promise<void> => AsyncStorage.setItem(key, text),
  remove: (key: string): Promise<void> => AsyncStorage.removeItem(key),
  clear: (): Promise<void> => AsyncStorage.clear(),
  /** Calls back when another tab has written the key; a phone has no other tabs. */
  onWrittenElsewhere: (_key: string, _listener: () => void) => {},
  /** Calls back when a page closes or loads anew: the last moment to write something. */
  onLeaving: (_listener: () => void) => {},
};
