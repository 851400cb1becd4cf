import { BigNumber, readNumber, UNKNOWN } from 'kestrova-native-ui';
import { graphql } from '@/api/graphql';
import { memberQuery } from '@/api/operations/memberQuery';
import { useOnReturn } from '@/widgets/page/useOnReturn';

/** Null or empty for members who have never staked; undefined while unknown. */
const orZero = (figure?: string | null) => (figure === undefined ? undefined : figure || '0');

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
  ({ memberMetrics: all }) => ({
    memberApr: orZero(all && all.memberApr),
    platformApr: orZero(all && all.platformApr),
    stakedAmount: orZero(all && all.stakedAmount),
    latestHoldingReward: orZero(all && all.latestHoldingReward),
  }),
  { allowPartial: true },
);

/** The member's staking figures, refetched on return. The operation's name is the same on all screens. */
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
