import { graphql } from '@/api/graphql';
import { mutation } from '@/api/operations/mutation';
import { SIMPLE_USER_QUERY } from '@/api/profile/operations';

export const sendChangePasswordOTP = mutation(
  '_SendChangePasswordOTP',
  graphql(`
    mutation SendChangePasswordOTP($changePasswordInput: ChangePasswordInput!) {
      sendChangePasswordOTP(changePasswordInput: $changePasswordInput) {
        otpId
      }
    }
  `),
  { endpoint: 'auth' },
);

export const changePassword = mutation(
  '_ChangePassword',
  graphql(`
    mutation ChangePassword($changePasswordInput: ChangePasswordInput!, $otpInput: OTPInput) {
      changePassword(changePasswordInput: $changePasswordInput, otpInput: $otpInput)
    }
  `),
  { endpoint: 'auth' },
);

export const bindTOTPSeed = mutation(
  '_bindTOTPSeed',
  graphql(`
    mutation BindTOTPSeed($totpSeedInput: TotpSeedInput!) {
      bindTOTPSeed(totpSeedInput: $totpSeedInput)
    }
  `),
  { endpoint: 'onboard', refetch: [SIMPLE_USER_QUERY] },
);

export const sendUpdateTwoFactorOTP = mutation(
  '_SendUpdateTwoFactorOTP',
  graphql(`
    mutation SendUpdateTwoFactorOTP($twoFactorInput: TwoFactorInput!) {
      sendUpdateTwoFactorOTP(twoFactorInput: $twoFactorInput) {
        otpId
      }
    }
  `),
  { endpoint: 'onboard' },
);

export const updateTwoFactor = mutation(
  '_UpdateTwoFactor',
  graphql(`
    mutation UpdateTwoFactor($twoFactorInput: TwoFactorInput!, $otpInput: OTPInput!) {
      updateTwoFactor(twoFactorInput: $twoFactorInput, otpInput: $otpInput)
    }
  `),
  { endpoint: 'onboard', refetch: [SIMPLE_USER_QUERY] },
);

export const sendRemoveAuthenticatorOTP = mutation(
  'sendRemoveAuthenticatorOTP',
  graphql(`
    mutation SendRemoveAuthenticatorOTP {
      sendRemoveAuthenticatorOTP {
        otpId
      }
    }
  `),
  { endpoint: 'onboard' },
);

export const removeAuthenticator = mutation(
  'removeAuthenticator',
  graphql(`
    mutation RemoveAuthenticator($otpInput: OTPInput!) {
      removeAuthenticator(otpInput: $otpInput)
    }
  `),
  { endpoint: 'onboard', refetch: [SIMPLE_USER_QUERY] },
);
