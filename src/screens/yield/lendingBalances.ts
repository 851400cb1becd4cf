import { BigNumber } from 'kestrova-native-ui';
import { FIAT_CURRENCY, type FiatCurrency } from '@/api/currency';
import { graphql } from '@/api/graphql';
import { calculateFiatValue, hasPrices } from '@/api/money/portfolio';
import { memberQuery } from '@/api/operations/memberQuery';
import type { PriceMap } from '@/api/stream/prices';
import { useOnReturn } from '@/widgets/page/useOnReturn';

const useQuery = memberQuery(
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
  (data) => data?.me?.lendingBalances ?? undefined,
);

/** What the member holds in yield products, by coin; asked for again whenever the screen comes back to the front. */
export function useLendingBalances(caller: string) {
  const query = useQuery(caller);
  useOnReturn(() => void query.refetch());
  return query;
}

export type LendingBalances = ReturnType<typeof useLendingBalances>['data'];

/** The worth of all balances and of all gains; unknown until they and the prices have come. */
export function sumLendings(balances: LendingBalances, prices: PriceMap, fiat: FiatCurrency) {
  const show = (held: { currency: string | null; balance: string | null }[]) => {
    const { total } = calculateFiatValue(held, prices, fiat);
    return total.isFinite()
      ? `${FIAT_CURRENCY[fiat].dollarSymbol} ${total.toFormat(2, BigNumber.ROUND_DOWN)}`
      : undefined;
  };
  if (!balances || !hasPrices(prices, fiat)) return {};
  return {
    balance: show(balances),
    gain: show(balances.map(({ currency, gain }) => ({ currency, balance: gain }))),
  };
}
