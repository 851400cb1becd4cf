import { graphql } from '@/api/graphql';
import { mutation } from '@/api/operations/mutation';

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
