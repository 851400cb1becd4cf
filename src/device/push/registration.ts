import { isDevice } from 'expo-device';
import {
  AndroidImportance,
  getExpoPushTokenAsync,
  requestPermissionsAsync,
  setNotificationChannelAsync,
} from 'expo-notifications';
import { Platform } from 'react-native';
import { graphQLClient } from '@/api/client/client';
import { graphql } from '@/api/graphql';
import { getRecord, updateRecord, useRecord } from '@/api/records/records';
import { APP_ENV } from '@/services/environment';
import { captureError } from '@/services/errorReports';
import { checkIsNotificationGranted, PUSH_NOTIFICATION_CAPABILITY } from './permission';

const UPDATE_PUSH_TOKEN = graphql(`
  mutation updatePushToken($pushToken: String!, $oldPushToken: String) {
    updatePushToken(pushToken: $pushToken, oldPushToken: $oldPushToken)
  }
`);

/** A simulator has no token of its own, and the screens that need one can be tried out all the same. */
const SIMULATOR_TOKEN = 'ExponentPushToken[kestrovaSimulator00000]';

/** The token by which the server knows this device; empty until it does. */
export const getPushTokenCache = () => getRecord('notification').pushToken;

export function useNotification() {
  const { pushToken } = useRecord('notification');
  return isDevice || APP_ENV === 'prod' ? pushToken : SIMULATOR_TOKEN;
}

/** The token that the push service gives this device; empty while pushes aren't possible or allowed. */
export async function getPushTokenWithPermissionCheck() {
  if (!PUSH_NOTIFICATION_CAPABILITY || !(await checkIsNotificationGranted())) return '';
  return (await getExpoPushTokenAsync()).data;
}

/** Whether the server still has to hear of a member or a language that came since it was told the token. */
let isOutdated = false;

/** What the server didn't take counts as untold, so that the next refresh tells it again. */
async function register(pushToken: string, oldPushToken?: string) {
  const { error } = await graphQLClient.mutate({
    mutation: UPDATE_PUSH_TOKEN,
    variables: { pushToken, oldPushToken },
  });
  if (error) throw error;
  updateRecord('notification', { pushToken });
  isOutdated = false;
}

/**
 * Tells the server a new token, and with `force` an unchanged one too: it keeps the device's member and language with
 * it. What it couldn't be told it hears at the next refresh.
 */
export async function updatePushNotifications({ force = false } = {}) {
  isOutdated ||= force;
  try {
    const pushToken = await getPushTokenWithPermissionCheck();
    const oldPushToken = getPushTokenCache();
    if (!pushToken || (pushToken === oldPushToken && !force && !isOutdated)) return;
    await register(pushToken, oldPushToken);
  } catch (error) {
    isOutdated ||= force;
    captureError(error);
  }
}

/** Asks for the permission, where nobody has decided on it yet, and registers the device. */
export async function setupPushNotifications() {
  if (!PUSH_NOTIFICATION_CAPABILITY) return;
  try {
    // Android asks nobody before there is a channel.
    if (Platform.OS === 'android') {
      const importance = AndroidImportance.DEFAULT;
      await setNotificationChannelAsync('default', { name: 'default', importance });
    }
    if (!(await checkIsNotificationGranted())) await requestPermissionsAsync();
    const pushToken = await getPushTokenWithPermissionCheck();
    if (pushToken) await register(pushToken);
  } catch (error) {
    captureError(error);
  }
}
