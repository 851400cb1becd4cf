import { Linking } from 'react-native';
import { isWebAddress } from './webAddress';

/** Opens a web page in the system's browser, or in the app that it belongs to. Answers false when it can't. */
export async function openOutside(url: string, _options?: { isRedirect?: boolean }) {
  if (!isWebAddress(url)) return false;
  return Linking.openURL(url).then(
    () => true,
    () => false,
  );
}
