import { Alert, showSnackBar } from 'kestrova-native-ui';
import { Platform } from 'react-native';
import { graphQLClient } from '@/api/client/client';
import { graphql } from '@/api/graphql';
import { captureError } from '@/services/errorReports';
import { translate } from '@/services/i18n';
import { openOutside } from '@/services/openOutside';
import { isNewerVersion } from './versions';

const CHECK_APP_VERSION = graphql(`
  query CheckAppVersion {
    appVersion {
      current
      minimum
    }
  }
`);

const store = Platform.select({ ios: 'App Store', android: 'Google Play', default: '' });

const storeLink = () =>
  translate(
    Platform.OS === 'ios'
      ? 'landing:features.download.appstore'
      : 'landing:features.download.playstore',
  );

/** Tells where the latest version lies, for a device that can't open its store. */
export const manualUpdateAlert = () =>
  Alert.alert('', translate('please_manual_upgrade', { store, link: storeLink() }));

async function openStoreOrShowAlert() {
  if (!(await openOutside(storeLink()))) manualUpdateAlert();
}

/** Asks for the latest version, and leaves no other way than to the store. */
export const showForceUpdateAlert = () =>
  Alert.alert(translate('must_upgrade_title'), translate('must_upgrade_message'), {
    text: translate('open_store', { store }),
    onPress: () => void openStoreOrShowAlert(),
  });

export async function hasNewStoreUpdate(installed: string, openStore = false) {
  try {
    const { data, error } = await graphQLClient.query({
      query: CHECK_APP_VERSION,
      fetchPolicy: 'network-only',
    });
    if (error) throw error;
    const hasUpdate = isNewerVersion(installed, data?.appVersion?.current ?? '');
    if (hasUpdate && openStore) void openOutside(storeLink());
    return hasUpdate;
  } catch (error) {
    showSnackBar(translate('error:network_error'), { status: 'error' });
    captureError(error);
    return false;
  }
}
