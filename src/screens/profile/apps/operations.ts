import { graphql } from '@/api/graphql';
import { memberQuery } from '@/api/operations/memberQuery';
import { mutation } from '@/api/operations/mutation';
import type { OtpInput } from '@/widgets/form/confirmByCode';
import { openHistory } from '@/widgets/links/openHistory';
import { sendOnce } from '@/widgets/orders/sendOnce';

/** Outside applications and partners that act for the member; a partner's request is known by its token. */

export const useAuthApps = memberQuery(
  '_GetAuthApps',
  graphql(`
    query GetAuthApps {
      authApps {
        clientId
        name
        grantedAt
      }
    }
  `),
  (data) => data.authApps ?? [],
);

export const deleteAuthApp = mutation(
  '_DeleteAuthApp',
  graphql(`
    mutation DeleteAuthApp($cid: String!) {
      deleteAuthApp(cid: $cid)
    }
  `),
);

export const sendAuthAppOTP = mutation(
  '_SendAuthAppOTP',
  graphql(`
    mutation SendAuthAppOTP($authCodeInput: AuthCodeInput!) {
      authCode(authCodeInput: $authCodeInput) {
        otpId
      }
    }
  `),
);

export const authApp = mutation(
  '_AuthApp',
  graphql(`
    mutation AuthApp($authCodeInput: AuthCodeInput!, $otpInput: OTPInput!) {
      authCodeVerify(authCodeInput: $authCodeInput, otpInput: $otpInput) {
        redirectUrl
      }
    }
  `),
);

export const sendAddPartnerContactOTP = mutation(
  '_AddPartnerContactOTP',
  graphql(`
    mutation AddPartnerContactOTP($token: String!) {
      partnerContactOtpId(token: $token) {
        otpId
        currentTwoFactor
      }
    }
  `),
);

export const addPartnerContact = mutation(
  '_AddPartnerContact',
  graphql(`
    mutation AddPartnerContact($token: String!, $otpInput: OTPInput!) {
      addPartnerContact(token: $token, otpInput: $otpInput)
    }
  `),
);

export const sendPartnerWithdrawOTP = mutation(
  '_PartnerWithdrawOTP',
  graphql(`
    mutation PartnerWithdrawOTP($token: String!) {
      partnerWithdrawalOtpId(token: $token) {
        otpId
        currentTwoFactor
      }
    }
  `),
);

const partnerWithdraw = mutation(
  '_PartnerWithdraw',
  graphql(`
    mutation PartnerWithdraw($token: String!, $otpInput: OTPInput!) {
      partnerWithdraw(token: $token, otpInput: $otpInput)
    }
  `),
);

/** The app doesn't know what the partner asks for, so it can't recognise the entry. */
export const usePartnerWithdraw = sendOnce('partner', {
  send: (token: string, otpInput: OtpInput) =>
    partnerWithdraw('PartnerWithdrawalScreen', { token, otpInput }),
  newest: graphql(`
    query PartnerWithdrawalScreen_GetNewestTransactions {
      me {
        transactions(pageInput: { pageSize: "50", after: "0" }) {
          id
        }
      }
    }
  `),
  entriesOf: ({ me }) => me?.transactions,
  isOurs: () => false,
  openList: () => openHistory('HistoryTransaction'),
  servesOnce: true,
});
