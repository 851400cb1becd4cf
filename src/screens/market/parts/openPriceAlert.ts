import { LoadingSpinner, showSnackBar } from 'kestrova-native-ui';
import { translate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import {
  checkIsNotificationGranted,
  checkPriceAlertFlag,
  goToNotificationSystemSettings,
  PUSH_NOTIFICATION_CAPABILITY,
} from '@/device/push';

const explain = () =>
  showSnackBar(translate('preference:notification.alert_desc'), { status: 'error' });

const confirmTurnedOn = () =>
  showSnackBar(translate('price_alert:target_price_on'), { status: 'success' });

/** Opens the form of a new alert, once the device is able and allowed to receive it. */
export async function openPriceAlert(currency: string) {
  if (!PUSH_NOTIFICATION_CAPABILITY) return;
  LoadingSpinner.show();
  try {
    if (!(await checkIsNotificationGranted())) {
      explain();
      goToNotificationSystemSettings();
    } else if (await checkPriceAlertFlag(confirmTurnedOn)) {
      NavigationService.navigate('PriceAlertModal', { screen: 'PriceAlert', params: { currency } });
    } else explain();
  } catch {
    // The form stays closed.
  } finally {
    LoadingSpinner.hide();
  }
}
