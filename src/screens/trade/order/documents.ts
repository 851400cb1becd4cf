import { isFiat } from '@/api/currency';
import { graphQLClient } from '@/api/client/client';
import type { OrderSide } from '@/api/money/orders';
import { graphql, type VariablesOf } from '@/api/graphql';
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
