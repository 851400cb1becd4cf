import { useQuery } from '@apollo/client/react';
import { Fragment, useEffect, useState, type ReactNode } from 'react';
import { useFiatCurrency } from '@/api/records/currencies';
import { SlimMarketCard } from '@/widgets/market/SlimMarketCard';
import { transformTrendData } from '@/widgets/trend/transformTrendData';
import { GET_TRENDS } from '../operations';

/** As many rows as a phone shows at first. Every frame adds as many, so that the first ones needn't wait. */
const AT_ONCE = 5;

/** Each coin's prices of the last day, out of one request for all of them. */
function useTrends(currencies: string[]) {
  const currency = useFiatCurrency();
  const { data, previousData } = useQuery(GET_TRENDS, {
    variables: { currencies, currency },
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
  const [count, setCount] = useState(AT_ONCE);
  useEffect(() => {
    if (count >= currencies.length) return undefined;
    const frame = requestAnimationFrame(() => setCount(count + AT_ONCE));
    return () => cancelAnimationFrame(frame);
  }, [count, currencies.length]);
  return currencies.slice(0, count).map((code) => (
    <Fragment key={code}>
      <SlimMarketCard baseCurrency={code} fiatCurrency={fiatCurrency} data={trends[code]} />
      {separator}
    </Fragment>
  ));
}
