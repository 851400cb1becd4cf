import { graphQLClient } from '@/api/client/client';
import {
  GET_PUSH_NOTIFICATION_FLAGS,
  UPDATE_PUSH_NOTIFICATION_FLAGS,
} from '@/api/operations/notifications';
import { getPushTokenCache } from './registration';

/**
 * Makes sure that this device gets price alerts, and tells when it didn't until now. Answers false for a device that
 * the server doesn't know; a request that fails throws.
 */
export async function checkPriceAlertFlag(onTurnedOn?: () => void) {
  const pushToken = getPushTokenCache();
  if (!pushToken) return false;
  const flags = await graphQLClient.query({
    query: GET_PUSH_NOTIFICATION_FLAGS,
    variables: { pushToken },
    fetchPolicy: 'network-only',
  });
  if (flags.error) throw flags.error;
  if (flags.data?.pushNotificationFlags?.targetPriceAlert) return true;
  const { error } = await graphQLClient.mutate({
    mutation: UPDATE_PUSH_NOTIFICATION_FLAGS,
    variables: { pushNotificationFlagsInput: { pushToken, targetPriceAlert: true } },
  });
  if (error) throw error;
  onTurnedOn?.();
  return true;
}
