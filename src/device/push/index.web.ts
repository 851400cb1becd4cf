/*
 * Gives the web the same exports as the native module, each answering at once that there is
 * nothing. Only types are imported from there, so its code, with the notification handler it sets
 * on load, isn't pulled in. The typeof annotations make the type checker object when a signature
 * no longer fits.
 */
import type * as native from '.';

/** Pushes are for phones: a web page neither gets any nor asks for the permission. */
export const PUSH_NOTIFICATION_CAPABILITY: boolean = false;
/**
 * Doesn't look at the stored record, unlike its native counterpart.
 */
export const getHasShownNotificationPurpose: typeof native.getHasShownNotificationPurpose = () =>
  false;
export const checkIsNotificationGranted: typeof native.checkIsNotificationGranted = async () =>
  false;
export const checkIsNotificationUndecided: typeof native.checkIsNotificationUndecided = async () =>
  false;
export const goToNotificationSystemSettings: typeof native.goToNotificationSystemSettings =
  () => {};
export const checkPriceAlertFlag: typeof native.checkPriceAlertFlag = async () => false;
export const getPushTokenCache: typeof native.getPushTokenCache = () => '';
/**
 * Resolves without asking for a permission, so callers can await it as on a phone.
 */
export const getPushTokenWithPermissionCheck: typeof native.getPushTokenWithPermissionCheck =
  async () => '';
export const setupPushNotifications: typeof native.setupPushNotifications = async () => {};
export const updatePushNotifications: typeof native.updatePushNotifications = async () => {};
export const useNotification: typeof native.useNotification = () => '';
