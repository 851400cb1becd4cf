import { FIAT_CURRENCY, type FiatCurrency } from '../currency';
import { isNameless, useAssets } from '../operations/balances';
import { useAvailableCurrencies } from '../records/currencies';
import { toPortfolio } from './totals';
import { usePrices } from './usePrices';

type Balances = NonNullable<ReturnType<typeof useAssets>['data']>;

/** The server may tell only of what a member holds, but from here they also receive the first of a coin or a fiat. */
function withAllCurrencies({ assets, ...balances }: Balances, coins: string[]) {
  const known = assets?.filter(({ currency }) => currency !== null);
  const amount = assets?.some(isNameless) ? null : '0';
  const others = [...Object.keys(FIAT_CURRENCY), ...coins]
    .filter((code) => !known?.some(({ currency }) => currency === code))
    .map((currency) => ({ currency, balance: amount, locked: amount, avgCost: amount }));
  return { ...balances, assets: known && [...known, ...others] };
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
