import type { TypedDocumentNode } from '@apollo/client';
import { TEN_SECONDS } from 'kestrova-native-ui';
import { ifKnown } from '@/api/client/partialResultLink';
import { AMOUNT, graphql, type ResultOf, type VariablesOf } from '@/api/graphql';
import { balanceIn } from '@/api/operations/balances';
import { memberQuery } from '@/api/operations/memberQuery';
import { mutation } from '@/api/operations/mutation';
import { usePollingQuery } from '@/api/operations/usePollingQuery';
import { useAuth } from '@/api/records/session';
import type { OtpInput } from '@/widgets/form/confirmByCode';
import type { Contact } from '@/widgets/contacts/contact';
import { moveOnce } from '../moveOnce';

const GET_TERMS = graphql(
  `
    query GetMarketAndWithdrawalFees($currency: CryptoCurrency!, $isInternal: Boolean!) {
      withdrawalFees @skip(if: $isInternal) {
        btc
      }
      market(currency: $currency) {
        basePrecision
        minBaseAmount @skip(if: $isInternal) {
          ...Amount
        }
      }
    }
  `,
  [AMOUNT],
);

type Asked = VariablesOf<typeof GET_TERMS> & { network: string };

type Question = TypedDocumentNode<ResultOf<typeof GET_TERMS>, Asked>;

const questions = new Map<string, Question>();

/** The field with the fee is named after the network, which may be newer than the app. */
function termsOn({ network }: Asked) {
  const code = /^[a-z]\w*$/.test(network) ? network : 'btc';
  const question: Question =
    questions.get(code) ?? JSON.parse(JSON.stringify(GET_TERMS).replace('"btc"', `"${code}"`));
  questions.set(code, question);
  return question;
}

const useTerms = memberQuery(
  '_GetMarketAndWithdrawalFees',
  termsOn,
  (data) => {
    const market = ifKnown(data.market, 'basePrecision');
    return market
      ? {
          fees: data.withdrawalFees,
          precision: market.basePrecision ?? 0,
          minimum: ifKnown(market.minBaseAmount, 'value'),
        }
      : undefined;
  },
  { allowPartial: true, latestOnly: true },
);

/** What sending a coin to a contact costs, with the decimals and the least of an amount. Members pay nothing. */
export const useTransferTerms = (caller: string, currency: string, contact?: Contact) =>
  useTerms(caller, {
    currency,
    isInternal: !contact || contact.isInternal === true,
    network: contact?.currencyVersion || 'btc',
  });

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
    allowPartial: true,
  });
  return { price: data?.ticker?.price, balance: balanceIn(data?.me?.asset), error };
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
