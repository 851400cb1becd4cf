import { ifKnown } from '@/api/client/partialResultLink';
import { AMOUNT, graphql } from '@/api/graphql';
import { memberQuery } from '@/api/operations/memberQuery';
import { TRANSACTION } from '@/widgets/history/transaction';

export const useOrder = memberQuery(
  '_GetOrder',
  graphql(
    `
      query GetOrder($orderId: String) {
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
              ...Amount
            }
            quoteAmount {
              ...Amount
            }
            paymentType
            debit
            source
          }
        }
      }
    `,
    [AMOUNT],
  ),
  // Without one of them the receipt would be wrong: a sale would read as a purchase, a part as the whole.
  ({ me }) => ifKnown(me?.order, 'type', 'paymentType', 'quoteAmount', 'debit'),
  { allowPartial: true },
);

export const useTransaction = memberQuery(
  '_GetTransaction',
  graphql(
    `
      query GetTransaction($transactionId: String) {
        me {
          transaction(id: $transactionId) {
            ...TransactionRecord
          }
        }
      }
    `,
    [TRANSACTION],
  ),
  // Without one of them a withdrawal would read as less or more than it took.
  ({ me }) => ifKnown(me?.transaction, 'type', 'fee'),
  { allowPartial: true },
);

export const useNftOrder = memberQuery(
  '_GetOrder',
  graphql(`
    query GetNftOrder($id: ID!) {
      nftOrder(id: $id) {
        id
        type
        name
        amount
        price
        currency
        state
        fromAddress
        network
        serviceFee
        serviceFeeCurrency
        createdAt
        updatedAt
        tokenIds
        txids
      }
    }
  `),
  (data) => data.nftOrder,
  { allowPartial: true },
);

export const useNftTransaction = memberQuery(
  '_GetTransaction',
  graphql(`
    query GetNftTransaction($id: String!) {
      nftTransaction(id: $id) {
        id
        type
        name
        tokenId
        state
        fromAddress
        toAddress
        network
        fee
        createdAt
        updatedAt
        txid
      }
    }
  `),
  (data) => data.nftTransaction,
  { allowPartial: true },
);

export const useSubscription = memberQuery(
  '_GetLending',
  graphql(`
    query GetLending($subscriptionId: String!) {
      lendingSubscription(id: $subscriptionId) {
        id
        state
        amount
        lentAt
        subscribeNext
        interestAmount
        lendingProduct {
          id
          type
          name
          stakingAmount
          currency
          minTotalFunding
          maxTotalFunding
          minFundingUnit
          maxFunding
          totalFunding
          interestRate
          minInterestRate
          maxInterestRate
          fundRaisingStartFrom
          fundRaisingEndAt
          publishedAt
          runningAt
          endedAt
          days
          status
          isSettled
        }
      }
    }
  `),
  (data) => data.lendingSubscription,
  { allowPartial: true },
);

type Known<Hook extends (...asked: never) => { data: unknown }> = NonNullable<
  ReturnType<Hook>['data']
>;

export type Order = Known<typeof useOrder>;
export type Transaction = Known<typeof useTransaction>;
export type NftOrder = Known<typeof useNftOrder>;
export type NftTransaction = Known<typeof useNftTransaction>;
export type Subscription = Known<typeof useSubscription>;
