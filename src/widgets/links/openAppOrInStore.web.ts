import { openOutside } from '@/services/openOutside';
import { isMobileDevice } from '@/widgets/links/mobileDevice';
import type * as native from '@/widgets/links/openAppOrInStore';

/** Time for the other app to come up before the store is offered as well. */
const STORE_AFTER = 300;

/** A browser can't tell whether an app is installed: a phone's opens both the link and the store's page. */
export const openAppOrInStore: typeof native.openAppOrInStore = async (link, pages) => {
  const { userAgent } = navigator;
  const isSafari = /Safari/.test(userAgent) && !/Chrome/.test(userAgent);
  const isApple = /iPhone|iPad|Macintosh/.test(userAgent);
  const openStore = () => void openOutside(isApple ? pages.ios : pages.android);
  if (!isMobileDevice() || isSafari || !/^otpauth:/i.test(link)) openStore();
  else {
    window.open(link, '_blank', 'noopener');
    setTimeout(openStore, STORE_AFTER);
  }
  return true;
};
