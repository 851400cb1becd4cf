import { BigNumber } from 'kestrova-native-ui';
import { useEffect, useState } from 'react';
import { GRAPHQL_URI } from '@/services/addresses';
import { IS_LOCAL } from '@/services/environment';
import { BEACON_EXPLORER } from '@/services/settings';

const EXPLORER = IS_LOCAL ? `${GRAPHQL_URI}/sandbox/beacon` : BEACON_EXPLORER;

const GWEI = new BigNumber('0.000000001');

/** The sum of all stakes out of what an explorer of the beacon chain answers; none when it doesn't tell. */
export function readTotal(answer: unknown) {
  const { status, data } = (answer ?? {}) as {
    status?: unknown;
    data?: { totalvalidatorbalance?: unknown };
  };
  const total = data?.totalvalidatorbalance;
  if (status !== 'OK' || typeof total !== 'number' || !(total > 0)) return undefined;
  return `${GWEI.times(total).toFormat(0, BigNumber.ROUND_HALF_UP)} ETH`;
}

/** How much ether is staked by everybody. It is asked for once, and nobody is troubled when it doesn't come. */
export function useStakedEther() {
  const [total, setTotal] = useState<string>();
  useEffect(() => {
    fetch(`${EXPLORER}/api/v1/epoch/latest`)
      .then((response) => response.json())
      .then((answer) => setTotal(readTotal(answer)))
      .catch(() => {});
  }, []);
  return total;
}
