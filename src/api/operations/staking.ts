import { graphql } from '../graphql';
import { mutation } from './mutation';

/** Coins put to work: the group's token as a stake, others in yield products. */

export const sendStakeOTP = mutation(
  '_SendStakeOTP',
  graphql(`
    mutation SendStakeOTP($stakeInput: StakeInput!) {
      sendStakeOTP(stakeInput: $stakeInput) {
        otpId
      }
    }
  `),
);

export const stake = mutation(
  '_Stake',
  graphql(`
    mutation Stake($stakeInput: StakeInput!, $otpInput: OTPInput!) {
      stake(stakeInput: $stakeInput, otpInput: $otpInput) {
        id
        amount
        agingBoost
        state
        agedDays
        createdAt
      }
    }
  `),
);

export const sendUnstakeOTP = mutation(
  '_SendUnstakeOTP',
  graphql(`
    mutation SendUnstakeOTP {
      sendUnstakeOTP {
        otpId
      }
    }
  `),
);

export const unstake = mutation(
  '_Unstake',
  graphql(`
    mutation Unstake($otpInput: OTPInput!) {
      unstake(otpInput: $otpInput)
    }
  `),
);

/** Switches whether a subscription renews. Its answer draws the subscription anew wherever it shows. */
export const updateSubscribeLending = mutation(
  '_UpdateSubscribeLending',
  graphql(`
    mutation UpdateSubscribeLending($subscribeLendingInput: SubscribeLendingInput!) {
      updateSubscribeLending(subscribeLendingInput: $subscribeLendingInput) {
        id
        state
        amount
        lentAt
        subscribeNext
        lendingProduct {
          id
          interestRate
        }
      }
    }
  `),
);
