import { graphql } from '../graphql';

/** What a device gets pushes about. It is known by its push token. */

export const GET_PUSH_NOTIFICATION_FLAGS = graphql(`
  query pushNotificationFlags($pushToken: String!) {
    pushNotificationFlags(pushToken: $pushToken) {
      targetPriceAlert
    }
  }
`);

export const UPDATE_PUSH_NOTIFICATION_FLAGS = graphql(`
  mutation updatePushNotificationFlags($pushNotificationFlagsInput: PushNotificationFlagsInput!) {
    updatePushNotificationFlags(pushNotificationFlagsInput: $pushNotificationFlagsInput)
  }
`);
