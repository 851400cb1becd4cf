import { Alert } from 'kestrova-native-ui';
import { translate } from '@/app/services/i18n';
import { openOutside } from '@/app/services/openOutside';

/** Opens a web page outside of the app, and says so when it can't. */
export async function openUrl(url: string, options?: { isRedirect?: boolean }) {
  if (!(await openOutside(url, options)))
    Alert.alert('', translate('error:cannot_open_url', { url }));
}
