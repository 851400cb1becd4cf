import { isFiat } from '@/api/currency';
import { graphQLClient } from '@/api/client/client';
import { FIXED_AMOUNT, type OrderSide } from '@/api/money/orders';
import { AMOUNT, graphql, type VariablesOf } from '@/api/graphql';
import { GET_FIAT_BALANCE } from '@/api/operations/balances';
import { mutation } from '@/api/operations/mutation';
import { NavigationService } from '@/services/navigation';
import { isSameNumber, sendOnce } from '@/widgets/orders/sendOnce';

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
        orders(pageInput: { pageSize: "10", after: "0" }) {
          id
          type
          price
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

type Order = {
  baseAmount: { value: string; currency: string };
  quoteAmount: { value: string; currency: string };
  price: string;
  fixedAmount: string;
  paymentType: string;
  debit: string;
};

export const useSendOrder = sendOnce({
  async send({ side, order }: { side: OrderSide; order: Order }) {
    const variables = { order: order as VariablesOf<typeof BUY>['order'] };
    return side === 'buy'
      ? await buy('TradeDetailScreen', variables)
      : await sell('TradeDetailScreen', variables);
  },
  newest: NEWEST_ORDERS,
  entriesOf: ({ me }) => me?.orders,
  isOurs({ type, price, baseAmount, quoteAmount }, { side, order }) {
    // The server may round the amount that follows from the price.
    const typed = order.fixedAmount === FIXED_AMOUNT.VOLUME ? 'baseAmount' : 'quoteAmount';
    return (
      type === side.toUpperCase() &&
      baseAmount?.currency === order.baseAmount.currency &&
      quoteAmount?.currency === order.quoteAmount.currency &&
      isSameNumber({ baseAmount, quoteAmount }[typed].value, order[typed].value) &&
      isSameNumber(price, order.price)
    );
  },
  openList: () =>
    NavigationService.navigate('HistoryModal', {
      screen: 'History',
      params: { screen: 'HistoryOrder' },
    }),
});

/** Orders move the balance of a fiat; that of a coin comes with its prices. */
export const refreshBalance = (currency: string) =>
  isFiat(currency) &&
  graphQLClient.query({
    query: GET_FIAT_BALANCE,
    variables: { currency },
    fetchPolicy: 'network-only',
  });
