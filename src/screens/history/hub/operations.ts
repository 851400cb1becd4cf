import { ifKnown } from '@/api/client/partialResultLink';
import { AMOUNT, graphql } from '@/api/graphql';
import { memberPages, type EntryOf } from '@/api/operations/memberPages';
import { mutation } from '@/api/operations/mutation';

export const getOrders = memberPages(
  '_GetOrders',
  graphql(
    `
      query GetOrders($pageInput: PageInput) {
        me {
          orders(pageInput: $pageInput) {
            id
            createdAt
            type
            status
            baseAmount {
              ...Amount
            }
            quoteAmount {
              ...Amount
            }
            paymentType
            source
          }
          simpleUser {
            id
            withdrawalBankAccount {
              intraBank
            }
          }
        }
      }
    `,
    [AMOUNT],
  ),
  ({ me }) => {
    const account = ifKnown(me?.simpleUser?.withdrawalBankAccount, 'intraBank');
    return me?.orders && me.orders.map((order) => ({ ...order, account }));
  },
);

export const getTransactions = memberPages(
  '_GetTransactions',
  graphql(
    `
      query GetTransactions($pageInput: PageInput) {
        me {
          transactions(pageInput: $pageInput) {
            id
            createdAt
            baseAmount {
              ...Amount
            }
            type
            status
            sender {
              email
            }
            recipient {
              email
              address
            }
          }
        }
      }
    `,
    [AMOUNT],
  ),
  ({ me }) => me?.transactions,
);

export const getNftOrders = memberPages(
  '_GetNftOrders',
  graphql(`
    query GetNftOrders($pageInput: PageInput) {
      nftOrders(pageInput: $pageInput) {
        id
        type
        name
        state
        currency
        price
        amount
        serviceFee
        serviceFeeCurrency
        fromAddress
        tokenIds
        createdAt
        updatedAt
      }
    }
  `),
  ({ nftOrders }) => nftOrders,
);

export const getNftTransactions = memberPages(
  '_GetNftTransactions',
  graphql(`
    query GetNftTransactions($pageInput: PageInput) {
      nftTransactions(pageInput: $pageInput) {
        id
        type
        name
        tokenId
        state
        fromAddress
        toAddress
        createdAt
        updatedAt
      }
    }
  `),
  ({ nftTransactions }) => nftTransactions,
);

export const getSubscriptions = memberPages(
  '_GetLendingSubscriptions',
  graphql(`
    query GetLendingSubscriptions($state: LendingSubscriptionState, $pageInput: PageInput) {
      lendingSubscriptions(state: $state, pageInput: $pageInput) {
        id
        amount
        state
        lendingProduct {
          id
          type
          name
          currency
          status
          isSettled
          days
          interestRate
          minInterestRate
          maxInterestRate
          runningAt
          endedAt
        }
      }
    }
  `),
  ({ lendingSubscriptions }) => lendingSubscriptions,
);

export const getStakes = memberPages(
  '_GetStakeHistory',
  graphql(`
    query GetStakeHistory($pageInput: PageInput) {
      allStakes(pageInput: $pageInput) {
        id
        state
        amount
        agedDays
        agingBoost
        createdAt
      }
    }
  `),
  ({ allStakes }) => allStakes,
);

export const cancelWithdraw = mutation(
  'CancelWithdraw',
  graphql(`
    mutation CancelWithdraw($cancelWithdrawInput: CancelWithdrawInput!) {
      cancelWithdraw(cancelWithdrawInput: $cancelWithdrawInput)
    }
  `),
);

export type Order = EntryOf<typeof getOrders>;
export type Transaction = EntryOf<typeof getTransactions>;
export type NftOrder = EntryOf<typeof getNftOrders>;
export type NftTransaction = EntryOf<typeof getNftTransactions>;
export type Subscription = EntryOf<typeof getSubscriptions>;
export type Stake = EntryOf<typeof getStakes>;
