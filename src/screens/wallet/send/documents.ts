import { TEN_SECONDS } from 'kestrova-native-ui';
import { AMOUNT, graphql, type VariablesOf } from '@/api/graphql';
import { memberQuery } from '@/api/operations/memberQuery';
import { mutation } from '@/api/operations/mutation';
import { usePollingQuery } from '@/api/operations/usePollingQuery';
import { useAuth } from '@/api/records/session';
import type { OtpInput } from '@/widgets/form/confirmByCode';
import { moveOnce } from '../moveOnce';

const GET_TERMS = graphql(
  `
    query GetMarketAndWithdrawalFees($currency: CryptoCurrency!) {
      withdrawalFees {
        btc
        eth
        ltc
        mith
        usdt
        trc20usdt
        polygonusdt
        usdc
        polygonusdc
        splusdc
        arbusdc
        dai
        link
        comp
        paxg
        qox
        yfi
        grt
        doge
        ada
        dot
        matic
        polygonmatic
        uni
        xlm
        fil
        aave
        axs
        slp
        sol
        gala
        mana
        alice
        sand
        looks
        ape
        xtz
        gmt
        bnb
        bscusdt
        bscbtc
        bsceth
        arbeth
        etc
        ens
        algo
        chz
        ldo
        arb
      }
      market(currency: $currency) {
        basePrecision
        minBaseAmount {
          ...Amount
        }
      }
    }
  `,
  [AMOUNT],
);

/** What sending a coin costs, by its code on each network, with the decimals and the least of an amount. */
export const useTransferTerms = memberQuery('_GetMarketAndWithdrawalFees', GET_TERMS, (data) =>
  data.market
    ? {
        fees: data.withdrawalFees,
        precision: data.market.basePrecision ?? 0,
        minimum: data.market.minBaseAmount,
      }
    : undefined,
);

export type Terms = NonNullable<ReturnType<typeof useTransferTerms>['data']>;

const GET_TICKER = graphql(`
  query SendScreen_GetTickerAndBalance($currency: CryptoCurrency!) {
    ticker(currency: $currency) {
      price
    }
    me {
      asset(currency: $currency) {
        balance
      }
    }
  }
`);

/** What one unit is worth in TWD, and how many the member has at their disposal. */
export function useBalanceAndPrice(currency: string) {
  const { isAuth } = useAuth();
  const { data, error } = usePollingQuery(GET_TICKER, {
    variables: { currency },
    skip: !isAuth,
    pollInterval: TEN_SECONDS,
    isPartly: true,
  });
  return { price: data?.ticker?.price, balance: data?.me?.asset?.balance, error };
}

export const sendWithdrawOTP = mutation(
  '_SendWithdrawOTP',
  graphql(`
    mutation SendWithdrawOTP($transactionInput: TransactionInput!) {
      sendWithdrawOTP(transactionInput: $transactionInput) {
        otpId
      }
    }
  `),
);

const WITHDRAW = graphql(`
  mutation Withdraw($transactionInput: TransactionInput!, $otpInput: OTPInput!) {
    withdraw(transactionInput: $transactionInput, otpInput: $otpInput) {
      id
    }
  }
`);

const withdraw = mutation('_Withdraw', WITHDRAW);

type Transfer = {
  transactionInput: VariablesOf<typeof WITHDRAW>['transactionInput'];
  /** Where the contact is reached: the member's records know no contacts. */
  to: string;
};

export const useWithdraw = moveOnce(
  'transfer',
  ({ transactionInput }: Transfer, otpInput: OtpInput) =>
    withdraw('SendDetailScreen', { transactionInput, otpInput }),
  ({ transactionInput, to }) => ({ ...transactionInput, to }),
);
