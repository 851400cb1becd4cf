import { isFiat } from '@/api/currency';
import { graphQLClient } from '@/api/client/client';
import { FIXED_AMOUNT, type OrderSide } from '@/api/money/orders';
import { AMOUNT, graphql, type VariablesOf } from '@/api/graphql';
import { GET_FIAT_BALANCE } from '@/api/operations/balances';
import { mutation } from '@/api/operations/mutation';
import { openHistory } from '@/widgets/links/openHistory';
import { matches, sendOnce } from '@/widgets/orders/sendOnce';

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

const NEWEST_ORDERS = graphql(
  `
    query TradeDetailScreen_GetNewestOrders {
      me {
        orders(pageInput: { pageSize: "50", after: "0" }) {
          id
          type
          baseAmount {
            ...Amount
          }
          quoteAmount {
            ...Amount
          }
        }
      }
    }
  `,
  [AMOUNT],
);

const buy = mutation('', BUY);
const sell = mutation('', SELL);

type Order = VariablesOf<typeof BUY>['order'];

/** What the member wants. The amount that follows from the price differs at each try, and so does the price. */
export const wantedBy = (side: OrderSide, { baseAmount, quoteAmount, fixedAmount }: Order) => ({
  side,
  base: baseAmount.currency,
  quote: quoteAmount.currency,
  typed: fixedAmount === FIXED_AMOUNT.VOLUME ? baseAmount : quoteAmount,
});

export const useSendOrder = sendOnce('order', {
  send: async ({ side }: ReturnType<typeof wantedBy>, order: Order) =>
    side === 'buy'
      ? await buy('TradeDetailScreen', { order })
      : await sell('TradeDetailScreen', { order }),
  newest: NEWEST_ORDERS,
  entriesOf: ({ me }) => me?.orders,
  isOurs: ({ type, baseAmount, quoteAmount }, { side, base, quote, typed }) =>
    matches(
      [type, side.toUpperCase()],
      [baseAmount?.currency, base],
      [quoteAmount?.currency, quote],
      [(typed.currency === base ? baseAmount : quoteAmount)?.value, typed.value],
    ),
  openList: () => openHistory('HistoryOrder'),
});

/** Orders move the balance of a fiat; that of a coin comes with its prices. */
export const refreshBalance = (currency: string) =>
  isFiat(currency) &&
  graphQLClient.query({
    query: GET_FIAT_BALANCE,
    variables: { currency },
    fetchPolicy: 'network-only',
  });
