import { graphql, type ResultOf } from '@/api/graphql';

export const GET_ORDER = graphql(`
  query HistoryTokenOrderDetailScreen_GetOrder($orderId: String) {
    me {
      order(id: $orderId) {
        id
        txid
        createdAt
        updatedAt
        type
        status
        price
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
        paymentType
        debit
        source
      }
    }
  }
`);

export const GET_TRANSACTION = graphql(`
  query HistoryTokenTransactionDetailScreen_GetTransaction($transactionId: String) {
    me {
      transaction(id: $transactionId) {
        id
        txid
        createdAt
        updatedAt
        type
        status
        baseAmount {
          currency
          value
          precision
        }
        note
        sender {
          email
        }
        recipient {
          email
          address
        }
        fee
      }
    }
  }
`);

export type Order = NonNullable<NonNullable<ResultOf<typeof GET_ORDER>['me']>['order']>;

export type Transaction = NonNullable<
  NonNullable<ResultOf<typeof GET_TRANSACTION>['me']>['transaction']
>;
