import type { FiatCurrency } from '../currency';
import { useAssets } from '../operations/balances';
import { sumAssets } from './totals';
import { usePrices } from './usePrices';

/** The worth of all that the member holds and has lent out. */
export function useMarketTotal(fiat: FiatCurrency) {
  const prices = usePrices(fiat, 3000);
  const { data } = useAssets('MarketHeader');
  return sumAssets(data ?? {}, prices, fiat).totalFiatBalance;
}
