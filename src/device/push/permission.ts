import { isDevice } from 'expo-device';
import { getPermissionsAsync } from 'expo-notifications';
import { Alert } from 'kestrova-native-ui';
import { Linking, Platform } from 'react-native';
import { translate } from '@/services/i18n';

/** Whether this device can receive pushes at all. Apple's simulator can't. */
export const PUSH_NOTIFICATION_CAPABILITY = isDevice || Platform.OS === 'android';

export const checkIsNotificationGranted = async () => (await getPermissionsAsync()).granted;

/** Whether the system has yet to ask the user. */
export const checkIsNotificationUndecided = async () =>
  (await getPermissionsAsync()).status === 'undetermined';

const openSettings = () =>
  Linking.openSettings().catch(() => Alert.alert('', translate('error:unable_to_open_settings')));

/** Offers the system's page where a refused permission can be given after all. */
export const goToNotificationSystemSettings = () =>
  Alert.confirm(
    translate('preference:notification.alert_title'),
    translate('preference:notification.alert_desc'),
    {
      positive: { text: translate('go_to_settings'), onPress: () => void openSettings() },
      negative: { text: translate('no_thanks') },
    },
  );
