import { graphql, type ResultOf } from '@/api/graphql';
import { memberPages } from '@/api/operations/memberPages';
import { mutation } from '@/api/operations/mutation';

const GET_HOLDINGS = graphql(`
  query GetLendingSubscriptionsByProduct($pageInput: PageInput, $kind: String) {
    lendingSubscriptionsByProduct(
      pageInput: $pageInput
      sortBy: "created_at"
      sortDirection: "asc"
      kind: $kind
    ) {
      id
      name
      type
      stakingAmount
      currency
      days
      interestRate
      minInterestRate
      maxInterestRate
      runningAt
      endedAt
      renewLockingStartAt
      isSettled
      lendingSubscriptions {
        id
        amount
        subscribeNext
      }
      nextLendingProduct {
        hasNext
        id
        interestRate
        minInterestRate
        maxInterestRate
      }
    }
  }
`);

type Holdings = NonNullable<ResultOf<typeof GET_HOLDINGS>['lendingSubscriptionsByProduct']>;

/** A product with what the member has subscribed of it. */
export type Holding = Holdings[number];

export type Subscription = NonNullable<Holding['lendingSubscriptions']>[number];

export const holdingPages = memberPages(
  '_GetLendingSubscriptionsByProduct',
  GET_HOLDINGS,
  (data) => data.lendingSubscriptionsByProduct,
);

export const updateSubscribeLending = mutation(
  '_UpdateSubscribeLending',
  graphql(`
    mutation UpdateSubscribeLending($subscribeLendingInput: SubscribeLendingInput!) {
      updateSubscribeLending(subscribeLendingInput: $subscribeLendingInput) {
        id
        subscribeNext
      }
    }
  `),
);
