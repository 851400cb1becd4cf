import { isFiat } from '@/api/currency';
import { graphQLClient } from '@/api/client/client';
import type { OrderSide } from '@/api/domain';
import { graphql, type ResultOf, type VariablesOf } from '@/api/graphql';
import { GET_FIAT_BALANCE } from '@/api/operations/balances';
import { mutation, type Outcome } from '@/api/operations/mutation';

export const GET_LAST_TRADE_TIME = graphql(`
  query GetLastTradeTime {
    lastTradeTime {
      usd
      twd
    }
  }
`);

const BUY = graphql(`
  mutation Buy($order: OrderInput!) {
    buy(order: $order) {
      id
      paymentResult {
        responseCode
        responseMessage
      }
    }
  }
`);

const SELL = graphql(`
  mutation Sell($order: OrderInput!) {
    sell(order: $order) {
      id
    }
  }
`);

const buy = mutation('', BUY);
const sell = mutation('', SELL);

/** Orders move the balance of a fiat; that of a coin comes with its prices. */
const refreshBalance = (currency: string) =>
  isFiat(currency) &&
  graphQLClient.query({
    query: GET_FIAT_BALANCE,
    variables: { currency },
    fetchPolicy: 'network-only',
  });

type Order = {
  baseAmount: { value: string; currency: string };
  quoteAmount: { value: string; currency: string };
  price: string;
  fixedAmount: string;
  paymentType: string;
  debit: string;
};

export type PlacedOrder = {
  id: string;
  /** How a payment went that was taken with the order. */
  paymentResult?: { responseCode: string | null; responseMessage: string | null } | null;
};

/** Sends an order to the server. */
export async function placeOrder(side: OrderSide, order: Order): Promise<Outcome<PlacedOrder>> {
  const variables = { order: order as VariablesOf<typeof BUY>['order'] };
  const { data, error } =
    side === 'buy'
      ? await buy('TradeDetailScreen', variables)
      : await sell('TradeDetailScreen', variables);
  const placed = data && ('buy' in data ? data.buy : data.sell);
  if (!placed) return { error };
  void refreshBalance(order.quoteAmount.currency);
  return { data: placed };
}

export const GET_PENDING_ORDER = graphql(`
  query PendingOrderScreen_GetUserAndPendingBuyOrder($orderId: String) {
    me {
      order(id: $orderId) {
        id
        createdAt
        baseAmount {
          currency
          value
          precision
        }
        quoteAmount {
          currency
          value
          precision
        }
        debit
        price
        paymentType
        status
        depositBankAccount {
          bankCode
          bankName
          bankBranchCode
          bankBranchName
          bankAccountNumber
          bankAccountName
        }
        barcodeInfo {
          code1
          code2
          code3
          expireAt
        }
      }
    }
  }
`);

export type PendingOrder = NonNullable<
  NonNullable<ResultOf<typeof GET_PENDING_ORDER>['me']>['order']
>;
