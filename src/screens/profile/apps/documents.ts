import { graphql } from '../graphql';
import { memberQuery } from './memberQuery';
import { mutation } from './mutation';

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
  (data) => data?.authApps,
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

export const partnerWithdraw = mutation(
  '_PartnerWithdraw',
  graphql(`
    mutation PartnerWithdraw($token: String!, $otpInput: OTPInput!) {
      partnerWithdraw(token: $token, otpInput: $otpInput)
    }
  `),
);
