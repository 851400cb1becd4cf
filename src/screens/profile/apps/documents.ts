import { graphql, type VariablesOf } from '@/api/graphql';
import { memberQuery } from '@/api/operations/memberQuery';
import { mutation } from '@/api/operations/mutation';
import { NavigationService } from '@/services/navigation';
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

const PARTNER_WITHDRAW = graphql(`
  mutation PartnerWithdraw($token: String!, $otpInput: OTPInput!) {
    partnerWithdraw(token: $token, otpInput: $otpInput)
  }
`);

const partnerWithdraw = mutation('_PartnerWithdraw', PARTNER_WITHDRAW);

/** Nobody here knows what the partner asks for; whatever has just been sent is it. */
export const usePartnerWithdraw = sendOnce({
  send: (sent: VariablesOf<typeof PARTNER_WITHDRAW>) =>
    partnerWithdraw('PartnerWithdrawalScreen', sent),
  newest: graphql(`
    query PartnerWithdrawalScreen_GetNewestTransactions {
      me {
        transactions(pageInput: { pageSize: "10", after: "0" }) {
          id
          type
        }
      }
    }
  `),
  entriesOf: ({ me }) => me?.transactions,
  isOurs: ({ type }) => type?.includes('SEND') ?? false,
  openList: () =>
    NavigationService.navigate('HistoryModal', {
      screen: 'History',
      params: { screen: 'HistoryTransaction' },
    }),
});
