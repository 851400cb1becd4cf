import { DeviceType, getDeviceTypeAsync } from 'expo-device';
import { Alert, DEVICE_LAYOUT } from 'kestrova-native-ui';
import { Platform } from 'react-native';
import { translate } from '@/services/i18n';
import { openOutside } from '@/services/openOutside';
import { WEB_ORIGINS } from '@/services/settings';

/** The app's layout isn't made for Android tablets, where the web site serves better. */
export async function warnOnTablet() {
  if (Platform.OS !== 'android' || !DEVICE_LAYOUT.isTabletApp) return;
  const type = await getDeviceTypeAsync().catch(() => undefined);
  if (type !== DeviceType.TABLET) return;
  Alert.confirm('', translate('error:not_supported_android_tablet'), {
    negative: { text: translate('cancel') },
    positive: {
      text: translate('error:go_to_website'),
      onPress: () => void openOutside(WEB_ORIGINS.production),
    },
  });
}
