import { graphql } from '@/api/graphql';
import { memberQuery } from '@/api/operations/memberQuery';
import { mutation } from '@/api/operations/mutation';
import type { OtpInput } from '@/widgets/form/confirmByCode';
import { openHistory } from '@/widgets/links/openHistory';
import { matches, sendOnce } from '@/widgets/orders/sendOnce';
import { STAKE } from '@/widgets/staking/stake';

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

const stake = mutation(
  '_Stake',
  graphql(
    `
      mutation Stake($stakeInput: StakeInput!, $otpInput: OTPInput!) {
        stake(stakeInput: $stakeInput, otpInput: $otpInput) {
          ...StakeRecord
        }
      }
    `,
    [STAKE],
  ),
);

export const useStake = sendOnce('stake', {
  send: (stakeInput: { amount: string }, otpInput: OtpInput) =>
    stake('StakeScreen', { stakeInput, otpInput }),
  newest: graphql(
    `
      query StakeScreen_GetNewestStakes {
        allStakes(pageInput: { pageSize: "50", after: "0" }) {
          ...StakeRecord
        }
      }
    `,
    [STAKE],
  ),
  entriesOf: ({ allStakes }) => allStakes,
  isOurs: ({ amount }, stakeInput) => matches([amount, stakeInput.amount]),
  openList: () => openHistory('HistoryStake'),
});

/** What a stake earns in a year, for those who are about to make one. */
export const usePlatformApr = memberQuery(
  'GetMemberMetrics',
  graphql(`
    query GetPlatformApr {
      memberMetrics {
        platformApr
      }
    }
  `),
  ({ memberMetrics }) => ({ apr: memberMetrics?.platformApr }),
  { latestOnly: true },
);

const STAKE_AMOUNT = graphql(`
  query GetStakeAmount {
    stakeAmount
  }
`);

/** All that the member has staked. */
export const useStakeAmount = memberQuery(
  'GetStakeAmount',
  STAKE_AMOUNT,
  ({ stakeAmount }) => stakeAmount ?? '0',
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

const unstake = mutation(
  '_Unstake',
  graphql(`
    mutation Unstake($otpInput: OTPInput!) {
      unstake(otpInput: $otpInput)
    }
  `),
  { refusal: 'stake:unstake_fail' },
);

/** No list shows the release: it is done once nothing is staked any more. */
export const useUnstake = sendOnce('unstake', {
  send: (_everything: 'all', otpInput: OtpInput) => unstake('UnstakeScreen', { otpInput }),
  newest: STAKE_AMOUNT,
  entriesOf: ({ stakeAmount: staked }) => (Number(staked) ? [] : [{ id: 'released' }]),
  isOurs: () => true,
  openList: () => openHistory('HistoryStake'),
  servesOnce: true,
});
