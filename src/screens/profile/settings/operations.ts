import { useQuery } from '@apollo/client/react';
import { graphql } from '@/api/graphql';
import { memberQuery } from '@/api/operations/memberQuery';
import { mutation } from '@/api/operations/mutation';
import {
  GET_PUSH_NOTIFICATION_FLAGS,
  UPDATE_PUSH_NOTIFICATION_FLAGS,
} from '@/api/operations/notifications';
import { useLastAnswer } from '@/api/operations/useLastAnswer';
import { SIMPLE_USER_QUERY } from '@/api/profile/operations';

export const updateLanguage = mutation(
  'updateLanguage',
  graphql(`
    mutation updateLanguage($languageInput: LanguageInput) {
      updateLanguage(languageInput: $languageInput)
    }
  `),
);

export const updateInvoice = mutation(
  'updateInvoice',
  graphql(`
    mutation updateInvoice($invoiceInput: InvoiceInput!) {
      updateInvoice(invoiceInput: $invoiceInput)
    }
  `),
  { refetch: [SIMPLE_USER_QUERY] },
);

const GET_NOTIFICATION_FLAGS = graphql(`
  query getNotificationFlags {
    getNotificationFlags {
      emailOrder
      emailTransaction
    }
  }
`);

/** What the member gets mails about. */
export const useNotificationFlags = memberQuery(
  'getNotificationFlags',
  GET_NOTIFICATION_FLAGS,
  (data) => data.getNotificationFlags,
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

/** What a device gets pushes about. It is known by its push token. */
export function usePushNotificationFlags(pushToken: string) {
  const query = useQuery(GET_PUSH_NOTIFICATION_FLAGS, {
    variables: { pushToken },
    skip: !pushToken,
    fetchPolicy: 'network-only',
  });
  return { ...query, ...useLastAnswer(pushToken, query) };
}

export const updatePushNotificationFlags = mutation(
  '_updatePushNotificationFlags',
  UPDATE_PUSH_NOTIFICATION_FLAGS,
  {
    refetch: [GET_PUSH_NOTIFICATION_FLAGS],
    refetchWith: ({ pushNotificationFlagsInput: { pushToken } }) => ({ pushToken }),
  },
);

export const deleteAccount = mutation(
  '_DeleteAccount',
  graphql(`
    mutation DeleteAccount {
      deleteAccount
    }
  `),
);
