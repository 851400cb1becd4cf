import { useQuery } from '@apollo/client/react';
import { Fragment, useDeferredValue, type ReactNode } from 'react';
import { useFiatCurrency } from '@/api/records/currencies';
import { SlimMarketCard } from '@/widgets/market/SlimMarketCard';
import { transformTrendData } from '@/widgets/trend/transformTrendData';
import { GET_TRENDS } from '../documents';

/** As many rows as a phone shows at first. */
const ON_SCREEN = 8;

/** Each coin's prices of the last day, out of one request for all of them. */
function useTrends(currencies: string[]) {
  const currency = useFiatCurrency();
  const { data, previousData } = useQuery(GET_TRENDS, {
    variables: { currencies: currencies as never, currency },
    skip: currencies.length === 0,
    fetchPolicy: 'no-cache',
  });
  const trends = (data ?? previousData)?.trendsByCurrenciesV2 ?? [];
  return Object.fromEntries(
    trends.map(({ baseCurrency, data: points }) => [baseCurrency, transformTrendData(points)]),
  );
}

type MarketRowsProps = { currencies: string[]; separator: ReactNode };

export function MarketRows({ currencies, separator }: MarketRowsProps) {
  const fiatCurrency = useFiatCurrency();
  const trends = useTrends(currencies);
  // What lies below the screen is drawn once the rest can be seen.
  const drawn = useDeferredValue(currencies, currencies.slice(0, ON_SCREEN));
  return drawn.map((code) => (
    <Fragment key={code}>
      <SlimMarketCard baseCurrency={code} fiatCurrency={fiatCurrency} data={trends[code]} />
      {separator}
    </Fragment>
  ));
}
