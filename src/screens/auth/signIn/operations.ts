import { graphql } from '@/api/graphql';
import { mutation } from '@/api/operations/mutation';

export const signIn = mutation(
  '_SignIn',
  graphql(`
    mutation SignIn($account: Account!, $password: String!, $recaptchaToken: String) {
      signIn(account: $account, password: $password, recaptchaToken: $recaptchaToken) {
        account
        email
        accessToken
        refreshToken
        createdAt
        isActivated
        currentTwoFactor
        enabledTwoFactors
      }
    }
  `),
  { endpoint: 'auth' },
);

export const sendSMSCode = mutation(
  '_SendSMSCode',
  graphql(`
    mutation SendSMSCode($email: Email!) {
      sendSMSCode(email: $email)
    }
  `),
  { endpoint: 'auth' },
);

export const verifyTwoFactorCode = mutation(
  '_VerifyTwoFactorCode',
  graphql(`
    mutation VerifyTwoFactorCode(
      $twoFactorType: TwoFactorTypeInput!
      $email: String!
      $otpCode: String!
    ) {
      verifyTwoFactorCode(twoFactorType: $twoFactorType, email: $email, otpCode: $otpCode) {
        account
        isActivated
        accessToken
        refreshToken
        createdAt
        expiresAfterSeconds
      }
    }
  `),
  { endpoint: 'auth' },
);

export const forgotPassword = mutation(
  '_ForgotPassword',
  graphql(`
    mutation ForgotPassword($email: Email!, $recaptchaToken: String) {
      forgotPassword(email: $email, recaptchaToken: $recaptchaToken)
    }
  `),
  { endpoint: 'auth' },
);

export const unlock = mutation(
  '_Unlock',
  graphql(`
    mutation Unlock($email: Email!, $recaptchaToken: String) {
      unlock(email: $email, recaptchaToken: $recaptchaToken)
    }
  `),
  { endpoint: 'auth' },
);
