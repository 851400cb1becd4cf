import { graphql } from '@/api/graphql';
import { memberPages, type EntryOf } from '@/api/operations/memberPages';
import { memberQuery } from '@/api/operations/memberQuery';
import { GET_ZUVIO_PAYMENT_TRANSACTION } from '@/widgets/zuvio/operations';

export const getPayments = memberPages(
  '_GetTransactions',
  graphql(`
    query GetCustomerPayments($pageInput: PageInput) {
      zuvioCustomerPaymentTransactions(pageInput: $pageInput) {
        id
        title
        currency
        amount
        rebateCurrency
        rebate
        state
        paidAt
        createdAt
        updatedAt
        agentName
      }
    }
  `),
  (data) => data.zuvioCustomerPaymentTransactions,
);

export const getCollections = memberPages(
  '_GetTransactions',
  graphql(`
    query GetAgentPayments($pageInput: PageInput) {
      zuvioAgentPaymentTransactions(pageInput: $pageInput) {
        id
        title
        currency
        amount
        rebateCurrency
        rebate
        state
        customerMember
        fee
        feeCurrency
        createdAt
        updatedAt
      }
    }
  `),
  (data) => data.zuvioAgentPaymentTransactions,
);

export const getRewards = memberPages(
  '_GetTransactions',
  graphql(`
    query GetRewards($pageInput: PageInput) {
      zuvioCustomerRebatePaymentTransactions(pageInput: $pageInput) {
        id
        title
        currency
        amount
        rebateCurrency
        rebate
        state
        paidAt
        createdAt
        updatedAt
      }
    }
  `),
  (data) => data.zuvioCustomerRebatePaymentTransactions,
);

export const useTransaction = memberQuery(
  '_GetTransaction',
  GET_ZUVIO_PAYMENT_TRANSACTION,
  (data) => data.zuvioPaymentTransaction,
  { allowPartial: true },
);

export type Payment = EntryOf<typeof getPayments>;
export type Collection = EntryOf<typeof getCollections>;
export type Reward = EntryOf<typeof getRewards>;
export type Transaction = NonNullable<ReturnType<typeof useTransaction>['data']>;
