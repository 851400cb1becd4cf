import { BigNumber, readNumber, UNKNOWN } from 'kestrova-native-ui';
import { graphql } from '@/api/graphql';
import { memberQuery } from '@/api/operations/memberQuery';
import { orNone } from '@/api/operations/orNone';
import { useOnReturn } from '@/widgets/page/useOnReturn';

const NONE = { memberApr: null, platformApr: null, stakedAmount: null, latestHoldingReward: null };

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
  (data, error) => {
    const metrics = orNone(data?.memberMetrics, NONE, error);
    return metrics && { ...metrics, stakedAmount: orNone(metrics.stakedAmount, '0', error) };
  },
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
