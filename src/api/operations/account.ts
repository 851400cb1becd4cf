import { graphql } from '../graphql';
import { mutation } from './mutation';

/** Opening, entering, recovering and closing an account. */

export const signUp = mutation(
  '_SignUp',
  graphql(`
    mutation SignUp(
      $account: Email!
      $password: String!
      $referralCode: String
      $recaptchaToken: String
    ) {
      signUpWithToken(
        account: $account
        password: $password
        referralCode: $referralCode
        recaptchaToken: $recaptchaToken
      ) {
        accessToken
        refreshToken
      }
    }
  `),
  { endpoint: 'onboard' },
);

/** Mails the activation link again. */
export const resend = mutation(
  '__Resend',
  graphql(`
    mutation Resend($account: Email!, $password: String, $referralCode: String) {
      resendInvitation(account: $account, password: $password, referralCode: $referralCode)
    }
  `),
  { endpoint: 'onboard' },
);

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

export const freeze = mutation(
  '_Freeze',
  graphql(`
    mutation Freeze($token: String!) {
      freeze(token: $token)
    }
  `),
  { endpoint: 'auth' },
);

export const deleteAccount = mutation(
  '_DeleteAccount',
  graphql(`
    mutation DeleteAccount {
      deleteAccount
    }
  `),
);
