import { setNotificationHandler } from 'expo-notifications';
import { getRecord } from '@/api/records/records';

export {
  checkIsNotificationGranted,
  checkIsNotificationUndecided,
  goToNotificationSystemSettings,
  PUSH_NOTIFICATION_CAPABILITY,
} from './permission';
export { checkPriceAlertFlag } from './priceAlerts';
export {
  getPushTokenCache,
  getPushTokenWithPermissionCheck,
  setupPushNotifications,
  updatePushNotifications,
  useNotification,
} from './registration';

/** Whether the user has read what pushes are for; before that nothing asks for the permission. */
export const getHasShownNotificationPurpose = () => getRecord('notification').hasShownPurpose;

/** What arrives while the app is in use shows itself quietly. */
setNotificationHandler({
  handleNotification: async () => ({
    shouldShowBanner: true,
    shouldShowList: true,
    shouldPlaySound: false,
    shouldSetBadge: false,
  }),
});
