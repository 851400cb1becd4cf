import { graphql } from '@/api/graphql';
import { mutation } from '@/api/operations/mutation';

export const activate = mutation(
  '_Activate',
  graphql(`
    mutation Activate($invitationToken: String!) {
      activate(invitationToken: $invitationToken) {
        account
        accessToken
        refreshToken
        createdAt
      }
    }
  `),
  { endpoint: 'onboard' },
);

export const verifyDevice = mutation(
  '_DeviceVerify',
  graphql(`
    mutation DeviceVerify($token: String!, $didFromEmail: String!) {
      deviceVerify(token: $token, didFromEmail: $didFromEmail)
    }
  `),
  { endpoint: 'auth' },
);

export const verifyUnlock = mutation(
  '_UnlockVerify',
  graphql(`
    mutation UnlockVerify($token: String!) {
      unlockVerify(token: $token)
    }
  `),
  { endpoint: 'auth' },
);

export const freeze = mutation(
  '_Freeze',
  graphql(`
    mutation Freeze($token: String!) {
      freeze(token: $token)
    }
  `),
  { endpoint: 'auth', refusal: 'freeze:freeze_failure' },
);

export const sendResetPasswordOTP = mutation(
  '_SendResetPasswordOTP',
  graphql(`
    mutation SendResetPasswordOTP($resetPasswordInput: ResetPasswordInput!) {
      sendResetPasswordOTP(resetPasswordInput: $resetPasswordInput) {
        otpId
      }
    }
  `),
  { endpoint: 'auth' },
);

export const resetPassword = mutation(
  '_ResetPassword',
  graphql(`
    mutation ResetPassword($resetPasswordInput: ResetPasswordInput!, $otpInput: OTPInput) {
      resetPassword(resetPasswordInput: $resetPasswordInput, otpInput: $otpInput)
    }
  `),
  { endpoint: 'auth' },
);
