import { TEN_SECONDS } from 'kestrova-native-ui';
import type { PartialResult } from '@/api/client/partialResultLink';
import { graphql, type ResultOf } from '@/api/graphql';
import { memberQuery } from '@/api/operations/memberQuery';
import { usePollingQuery } from '@/api/operations/usePollingQuery';
import { useAuth } from '@/api/records/session';
import { useOnReturn } from '@/widgets/page/useOnReturn';

const useBalances = memberQuery(
  '_GetLendingBalances',
  graphql(`
    query GetLendingBalances {
      me {
        lendingBalances {
          currency
          balance
          gain
        }
      }
    }
  `),
  ({ me }) => me?.lendingBalances ?? [],
);

/** What the member holds in yield products, by coin; refetched whenever the screen comes back to the front. */
export function useLendingBalances(caller: string) {
  const balances = useBalances(caller);
  useOnReturn(() => void balances.refetch());
  return balances;
}

export type LendingBalances = ReturnType<typeof useLendingBalances>['data'];

const GET_BALANCE = graphql(`
  query Yield_GetBalance($currency: CryptoCurrency!) {
    me {
      asset(currency: $currency) {
        balance
      }
    }
  }
`);

/** How much of a coin is at the member's disposal; polled, and refetched whenever the screen comes back. */
export function useCoinBalance(currency: string) {
  const { isAuth } = useAuth();
  const { data, ...query } = usePollingQuery(GET_BALANCE, {
    variables: { currency },
    skip: !isAuth,
    pollInterval: TEN_SECONDS,
  });
  useOnReturn(() => void query.refetch());
  return { ...query, data: data && (data.me?.asset?.balance ?? '0') };
}

const GET_TICKER = graphql(`
  query SimpleMarketTicker_GetTickerAssetTradeLimit(
    $currency: CryptoCurrency!
    $quoteCurrency: AllCurrency
  ) {
    ticker(currency: $currency, quoteCurrency: $quoteCurrency) {
      buyPrice
      sellPrice
    }
  }
`);

export type Ticker = PartialResult<ResultOf<typeof GET_TICKER>>['ticker'];

/** The prices of a market every ten seconds; none without a currency. */
export function useTicker(currency: string | null | undefined, quoteCurrency: string | null) {
  const { isAuth } = useAuth();
  const skip = !isAuth || !currency;
  const { data, ...query } = usePollingQuery(GET_TICKER, {
    variables: { currency: currency ?? '', quoteCurrency },
    skip,
    pollInterval: TEN_SECONDS,
    allowPartial: true,
  });
  // Whoever waits for a price that fails shall not see each poll.
  return {
    ...query,
    loading: query.loading && !data && !query.error,
    refetch: () => (skip ? undefined : query.refetch()),
    ticker: data?.ticker,
  };
}
