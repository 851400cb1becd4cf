import { graphql } from '../graphql';
import { SIMPLE_USER_QUERY } from '../profile/documents';
import { mutation } from './mutation';

/** Passwords, the phone number and the second factor. */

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

export const registerPhoneNumber = mutation(
  '_RegisterPhoneNumber',
  graphql(`
    mutation RegisterPhoneNumber($phone: Phone!, $countryCode: String!) {
      registerPhoneNumber(phone: $phone, countryCode: $countryCode) {
        otpId
      }
    }
  `),
  { endpoint: 'onboard' },
);

export const activatePhoneNumber = mutation(
  '_ActivatePhoneNumber',
  graphql(`
    mutation ActivatePhoneNumber($otpId: String!, $otpToken: String!) {
      activatePhoneNumber(otpId: $otpId, otpToken: $otpToken)
    }
  `),
  { endpoint: 'onboard', refetch: [SIMPLE_USER_QUERY] },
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
