import type { FiatCurrency } from '../currency';
import { useAssets } from '../operations/balances';
import { toPortfolio } from './totals';
import { usePrices } from './usePrices';

/** All that the member holds, valued in a fiat. */
export function usePortfolio(caller: string, fiat: FiatCurrency) {
  const prices = usePrices(fiat, 5000);
  const { data, loading, refetch } = useAssets(caller);
  return { data: toPortfolio(data ?? {}, prices, fiat), loading, refetch };
}
