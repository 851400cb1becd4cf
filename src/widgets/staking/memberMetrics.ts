import { BigNumber, readNumber, UNKNOWN } from 'kestrova-native-ui';
import { graphql } from '@/api/graphql';
import { memberQuery } from '@/api/operations/memberQuery';
import { useOnReturn } from '@/widgets/page/useOnReturn';

const useMetrics = memberQuery(
  'GetMemberMetrics',
  graphql(`
    query GetMemberMetrics {
      memberMetrics {
        memberApr
        platformApr
        stakedAmount
        latestHoldingReward
      }
    }
  `),
  ({ memberMetrics }) => {
    // Who has never staked may have no figures. Those that are missing aren't known.
    const figure = (name: keyof NonNullable<typeof memberMetrics>) => {
      const value = memberMetrics && memberMetrics[name];
      return value === undefined ? undefined : value || '0';
    };
    return {
      memberApr: figure('memberApr'),
      platformApr: figure('platformApr'),
      stakedAmount: figure('stakedAmount'),
      latestHoldingReward: figure('latestHoldingReward'),
    };
  },
  { isPartly: true },
);

/** The member's staking figures, which change while other screens are in front. They go by one name, whoever asks. */
export function useMemberMetrics() {
  const metrics = useMetrics('');
  useOnReturn(() => void metrics.refetch());
  return metrics;
}

/** What staked QOX count for, compared with those that aren't. */
export const STAKE_POWER = '5';

/** A yearly rate for stakes: "5.25 %". */
export function aprText(rate: string | null | undefined) {
  const known = readNumber(rate);
  if (!known) return UNKNOWN;
  return `${known.times(100).decimalPlaces(2, BigNumber.ROUND_HALF_UP).toFormat()} %`;
}
