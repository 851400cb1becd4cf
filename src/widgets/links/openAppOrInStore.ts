import { Linking, Platform } from 'react-native';
import { openOutside } from '@/services/openOutside';

export type StorePages = { ios: string; android: string };

/** The one kind of link into another app: a key for an authenticator. */
const isAppLink = (link: string) => /^otpauth:/i.test(link);

/**
 * Opens another app by its link or, where none takes it, the app's page in the platform's store. Answers false when
 * neither could be opened.
 */
export async function openAppOrInStore(link: string, pages: StorePages) {
  if (!isAppLink(link)) return false;
  const page = Platform.OS === 'ios' ? pages.ios : pages.android;
  return Linking.openURL(link).then(
    () => true,
    () => openOutside(page),
  );
}
