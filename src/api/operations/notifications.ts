import { graphql } from '../graphql';
import { memberQuery } from './memberQuery';
import { mutation } from './mutation';

/** What the member gets mails about, and a device pushes. A device is known by its push token. */

const GET_NOTIFICATION_FLAGS = graphql(`
  query getNotificationFlags {
    getNotificationFlags {
      emailOrder
      emailTransaction
    }
  }
`);

export const GET_PUSH_NOTIFICATION_FLAGS = graphql(`
  query pushNotificationFlags($pushToken: String!) {
    pushNotificationFlags(pushToken: $pushToken) {
      targetPriceAlert
    }
  }
`);

export const useNotificationFlags = memberQuery(
  '_getNotificationFlags',
  GET_NOTIFICATION_FLAGS,
  (data) => data?.getNotificationFlags,
);

export const updateNotificationFlags = mutation(
  '_updateNotificationFlags',
  graphql(`
    mutation UpdateNotificationFlags($notificationFlagsInput: NotificationFlagsInput!) {
      updateNotificationFlags(notificationFlagsInput: $notificationFlagsInput) {
        emailOrder
        emailTransaction
      }
    }
  `),
  { refetch: [GET_NOTIFICATION_FLAGS] },
);

export const updatePushNotificationFlags = mutation(
  '_updatePushNotificationFlags',
  graphql(`
    mutation UpdatePushNotificationFlags($pushNotificationFlagsInput: PushNotificationFlagsInput!) {
      updatePushNotificationFlags(pushNotificationFlagsInput: $pushNotificationFlagsInput)
    }
  `),
  {
    refetch: [GET_PUSH_NOTIFICATION_FLAGS],
    refetchWith: ({ pushNotificationFlagsInput: { pushToken } }) => ({ pushToken }),
  },
);

export const createTargetPriceAlert = mutation(
  '_createTargetPriceAlert',
  graphql(`
    mutation CreateTargetPriceAlert($targetPriceAlertInput: CreateTargetPriceAlertInput!) {
      createTargetPriceAlert(targetPriceAlertInput: $targetPriceAlertInput) {
        id
        baseCurrency
        type
        price
        createdAt
      }
    }
  `),
);

export const updateTargetPriceAlert = mutation(
  '_updateTargetPriceAlert',
  graphql(`
    mutation UpdateTargetPriceAlert($targetPriceAlertInput: UpdateTargetPriceAlertInput!) {
      updateTargetPriceAlert(targetPriceAlertInput: $targetPriceAlertInput) {
        id
        baseCurrency
        type
        price
        createdAt
      }
    }
  `),
);

export const deleteTargetPriceAlert = mutation(
  '_deleteTargetPriceAlert',
  graphql(`
    mutation DeleteTargetPriceAlert($targetPriceAlertInput: DeleteTargetPriceAlertInput!) {
      deleteTargetPriceAlert(targetPriceAlertInput: $targetPriceAlertInput)
    }
  `),
);
