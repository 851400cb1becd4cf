import { TEN_SECONDS } from 'kestrova-native-ui';
import { graphql } from '@/api/graphql';
import { usePollingQuery } from '@/api/operations/usePollingQuery';
import { useAuth } from '@/api/records/session';

const GET_BALANCE = graphql(`
  query Yield_GetBalance($currency: CryptoCurrency!) {
    me {
      asset(currency: $currency) {
        balance
      }
    }
  }
`);

/** How much of a coin is at the member's disposal, asked for again every ten seconds. */
export function useCoinBalance(currency: string) {
  const { isAuth } = useAuth();
  const { data, ...query } = usePollingQuery(GET_BALANCE, {
    variables: { currency } as never,
    skip: !isAuth,
    pollInterval: TEN_SECONDS,
  });
  return { ...query, data: data?.me?.asset?.balance };
}
