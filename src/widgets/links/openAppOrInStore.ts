import { Linking, Platform } from 'react-native';
import { openUrl } from '@/widgets/links/openUrl';

export type StorePages = { ios: string; android: string };

/** The one kind of link into another app: a key for an authenticator. */
const isAppLink = (link: string) => /^otpauth:/i.test(link);

/** Opens another app by its link or, where none takes it, the app's page in the platform's store. */
export async function openAppOrInStore(link: string, pages: StorePages) {
  if (!isAppLink(link)) return;
  const page = Platform.OS === 'ios' ? pages.ios : pages.android;
  await Linking.openURL(link).catch(() => openUrl(page));
}
