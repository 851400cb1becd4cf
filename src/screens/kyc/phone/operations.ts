import { graphql } from '@/api/graphql';
import { mutation } from '@/api/operations/mutation';
import { SIMPLE_USER_QUERY } from '@/api/profile/operations';

/** Sends the code that proves a number. */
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
  { endpoint: 'onboard', refetch: [SIMPLE_USER_QUERY], refusal: 'common:something_wrong' },
);
