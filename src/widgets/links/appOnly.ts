import { Alert } from 'kestrova-native-ui';
import { translate } from '@/services/i18n';
import { STORE_PAGES } from '@/services/settings';
import { openAppOrInStore } from '@/widgets/links/openAppOrInStore';

/** Opens the app's page in the store that fits the browser's system; on a phone the app is there already. */
export const openKestrovaInStore = () => void openAppOrInStore('', STORE_PAGES);

/** Tells a web page's user that price alerts are for the phone. */
export const showAppOnlyDialog = () =>
  Alert.confirm(translate('price_alert:app_only'), translate('price_alert:app_only_desc'), {
    positive: { text: translate('price_alert:download_app'), onPress: openKestrovaInStore },
    negative: { text: translate('common:cancel') },
  });
