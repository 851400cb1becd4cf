import { Alert } from 'kestrova-native-ui';
import { translate } from '@/services/i18n';
import { openOutside } from '@/services/openOutside';

/** Opens a web page outside of the app, and says so when it can't. */
export async function openUrl(url: string, options?: { isRedirect?: boolean }) {
  if (!(await openOutside(url, options)))
    Alert.alert('', translate('error:cannot_open_url', { url }));
}
