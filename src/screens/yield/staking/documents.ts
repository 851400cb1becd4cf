import { graphql, type VariablesOf } from '@/api/graphql';
import { memberQuery } from '@/api/operations/memberQuery';
import { mutation } from '@/api/operations/mutation';
import { NavigationService } from '@/services/navigation';
import { isSameNumber, sendOnce } from '@/widgets/orders/sendOnce';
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

const SEND_STAKE = graphql(
  `
    mutation Stake($stakeInput: StakeInput!, $otpInput: OTPInput!) {
      stake(stakeInput: $stakeInput, otpInput: $otpInput) {
        ...StakeRecord
      }
    }
  `,
  [STAKE],
);

const stake = mutation('_Stake', SEND_STAKE);

export const useStake = sendOnce({
  send: (sent: VariablesOf<typeof SEND_STAKE>) => stake('StakeScreen', sent),
  newest: graphql(
    `
      query StakeScreen_GetNewestStakes {
        allStakes(pageInput: { pageSize: "10", after: "0" }) {
          ...StakeRecord
        }
      }
    `,
    [STAKE],
  ),
  entriesOf: ({ allStakes }) => allStakes,
  isOurs: ({ amount }, { stakeInput }) => isSameNumber(amount, stakeInput.amount),
  openList: () =>
    NavigationService.navigate('HistoryModal', {
      screen: 'History',
      params: { screen: 'HistoryStake' },
    }),
});

/** All that the member has staked. */
export const useStakeAmount = memberQuery(
  'GetStakeAmount',
  graphql(`
    query GetStakeAmount {
      stakeAmount
    }
  `),
  (data) => data?.stakeAmount,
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
  { refusal: 'stake:unstake_fail' },
);
