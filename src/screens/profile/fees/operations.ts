import { useQuery } from '@apollo/client/react';
import { graphql } from '@/api/graphql';

const GET_TRADING_LIMITS = graphql(`
  query tradingLimits($currency: CryptoCurrency) {
    tradingLimits(currency: $currency) {
      currency
      buy {
        min
        max
      }
      sell {
        min
        max
      }
    }
  }
`);

const GET_WITHDRAWAL_FEES = graphql(`
  query transferLimits_WithdrawalFees($currency: AllCurrency) {
    transferLimits(currency: $currency) {
      currency
      withdrawal {
        min
        max
      }
      networks {
        networkName
        withdrawalFee
      }
    }
  }
`);

const GET_CONFIRMATIONS = graphql(`
  query transferLimits_Confirmations($currency: AllCurrency) {
    transferLimits(currency: $currency) {
      currency
      networks {
        networkName
        depositConfirmations
        explorerUrl
      }
    }
  }
`);

/** These change seldom: they are asked for once in a run of the app. */

export function useTradingLimits() {
  const { data, ...query } = useQuery(GET_TRADING_LIMITS);
  return { ...query, data: data?.tradingLimits };
}

export function useWithdrawalFees() {
  const { data, ...query } = useQuery(GET_WITHDRAWAL_FEES);
  return { ...query, data: data?.transferLimits };
}

export function useConfirmations() {
  const { data, ...query } = useQuery(GET_CONFIRMATIONS);
  return { ...query, data: data?.transferLimits };
}

type Entry<Hook extends () => { data: unknown }> =
  NonNullable<ReturnType<Hook>['data']> extends readonly (infer One)[] ? One : never;

export type TradingLimit = Entry<typeof useTradingLimits>;
export type WithdrawalFee = Entry<typeof useWithdrawalFees>;
export type Confirmation = Entry<typeof useConfirmations>;
