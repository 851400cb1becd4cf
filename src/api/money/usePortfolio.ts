import { FIAT_CURRENCY, type FiatCurrency } from '../currency';
import { useAssets } from '../operations/balances';
import { useAvailableCurrencies } from '../records/currencies';
import { toPortfolio } from './totals';
import { usePrices } from './usePrices';

type Balances = NonNullable<ReturnType<typeof useAssets>['data']>;

/** The server may tell only of what a member holds, but from here they also receive the first of a coin or a fiat. */
function withAllCurrencies({ assets, ...balances }: Balances, coins: string[]) {
  const held = new Set<string | null | undefined>(assets?.map(({ currency }) => currency));
  const others = [...Object.keys(FIAT_CURRENCY), ...coins]
    .filter((currency) => !held.has(currency))
    .map((currency) => ({ currency, balance: '0', locked: '0', avgCost: '0' }));
  return { ...balances, assets: assets && [...assets, ...others] };
}

/** All that the member holds, valued in a fiat; undefined until the balances have come. */
export function usePortfolio(caller: string, fiat: FiatCurrency) {
  const prices = usePrices(fiat, 5000);
  const { data: coins } = useAvailableCurrencies();
  const { data, ...query } = useAssets(caller);
  return {
    ...query,
    data: data?.assets ? toPortfolio(withAllCurrencies(data, coins), prices, fiat) : undefined,
  };
}

/** What the wallet tells of one currency. */
export type HeldCurrency = ReturnType<typeof toPortfolio>['listData'][number];
