import type { FiatCurrency } from '../currency';
import { useAssets } from '../operations/balances';
import { toPortfolio } from './totals';
import { usePrices } from './usePrices';

/** All that the member holds, valued in a fiat; undefined until the balances have come. */
export function usePortfolio(caller: string, fiat: FiatCurrency) {
  const prices = usePrices(fiat, 5000);
  const { data, ...query } = useAssets(caller);
  return { ...query, data: data ? toPortfolio(data, prices, fiat) : undefined };
}

/** What the wallet tells of one currency. */
export type HeldCurrency = ReturnType<typeof toPortfolio>['listData'][number];
