import { graphQLClient } from '@/api/client/client';
import { isUnknown } from '@/api/client/errors';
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

const updateSubscribeLending = mutation(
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

const GET_SUBSCRIPTION = graphql(`
  query GetLendingSubscription($id: String!) {
    lendingSubscription(id: $id) {
      id
      subscribeNext
    }
  }
`);

/** Chooses whether a subscription renews. When no answer comes, the server is asked what it will do. */
export async function chooseRenewal(id: string, subscribeNext: boolean) {
  const subscribeLendingInput = { id, subscribeNext };
  const change = await updateSubscribeLending('AssetLendingScreen', { subscribeLendingInput });
  if (change.data) {
    // It is done, also where the answer lacks the choice itself.
    const chosen = change.data.updateSubscribeLending?.subscribeNext ?? subscribeNext;
    return { data: { subscribeNext: chosen } };
  }
  const { error } = change;
  if (!isUnknown(error)) return { error };
  const { data } = await graphQLClient.query({
    query: GET_SUBSCRIPTION,
    variables: { id },
    fetchPolicy: 'network-only',
  });
  const known = data?.lendingSubscription?.subscribeNext;
  return known === subscribeNext ? { data: { subscribeNext } } : { error };
}
