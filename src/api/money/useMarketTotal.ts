import { TEN_SECONDS, useImmediateIntervalForeground } from 'kestrova-native-ui';
import type { FiatCurrency } from '../currency';
import { useAssets } from '../operations/balances';
import { sumAssets } from './totals';
import { usePrices } from './usePrices';

/** The worth of all that the member holds and has lent out. */
export function useMarketTotal(fiat: FiatCurrency) {
  const prices = usePrices(fiat, 3000);
  const { data, loading, refetch } = useAssets('MarketHeader');
  // Nothing here offers to try again.
  useImmediateIntervalForeground(() => {
    if (!loading && !(data?.assets && data.lendingBalances)) void refetch();
  }, TEN_SECONDS);
  return { total: sumAssets(data ?? {}, prices, fiat).totalFiatBalance, refetch };
}
