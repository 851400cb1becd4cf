import { THIRTY_MINUTES } from 'kestrova-native-ui';
import type { FiatCurrency } from '@/api/currency';
import { graphql } from '@/api/graphql';
import { memberQuery } from '@/api/operations/memberQuery';
import { usePollingQuery } from '@/api/operations/usePollingQuery';

/** What all that the member holds was worth over time, in TWD. */
export const useNetWorth = memberQuery(
  '_GetNAVTrend',
  graphql(`
    query GetNAVTrend($duration: Duration) {
      netAssetTrend(duration: $duration) {
        datetime
        price
      }
    }
  `),
  ({ netAssetTrend }) => netAssetTrend ?? [],
);

const GET_DAY = graphql(`
  query AssetDetailScreen_GetTrend($currency: CryptoCurrency!, $fiatCurrency: FiatCurrency) {
    trendByQuote(
      currency: $currency
      quoteCurrency: $fiatCurrency
      duration: DAY
      precisionInHour: 6
    ) {
      data {
        datetime
        price
      }
    }
  }
`);

/** A coin's prices of the last day. */
export function useDayTrend(currency: string, fiatCurrency: FiatCurrency) {
  const { data } = usePollingQuery(GET_DAY, {
    variables: { currency, fiatCurrency },
    pollInterval: THIRTY_MINUTES,
  });
  return data?.trendByQuote?.data;
}
