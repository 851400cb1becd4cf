import { graphql, type ResultOf } from '@/api/graphql';
import { memberQuery } from '@/api/operations/memberQuery';
import { mutation } from '@/api/operations/mutation';
import { openHistory } from '@/widgets/links/openHistory';
import { matches, sendOnce } from '@/widgets/orders/sendOnce';

const PRODUCT = graphql(`
  fragment SubscribedProduct on LendingProduct @_unmask {
    id
    pageId
    type
    status
    currency
    stakingAmount
    minFundingUnit @skip(if: $isAmountKnown)
    maxFunding @skip(if: $isAmountKnown)
    maxTotalFunding
    totalFunding
    interestRate
    minInterestRate
    maxInterestRate
    isSettled
    days
    runningAt
    endedAt
  }
`);

export type Product = ResultOf<typeof PRODUCT>;

const GET_PRODUCT = graphql(
  `
    query GetLendingProduct($id: String!, $isAmountKnown: Boolean!) {
      lending(id: $id) {
        ...SubscribedProduct
      }
      lendingFunding(id: $id) @skip(if: $isAmountKnown)
    }
  `,
  [PRODUCT],
);

const toOffer = ({ lending, lendingFunding }: ResultOf<typeof GET_PRODUCT>) => ({
  product: lending,
  subscribed: lendingFunding ?? '0',
});

/** A product as it stands now, and what the member has subscribed of it already. */
export const useLendingProduct = memberQuery('_GetLendingProduct', GET_PRODUCT, toOffer);

/** The same for whoever agrees to it. A form would lose what was typed. */
export const useAgreedProduct = memberQuery('_GetLendingProduct', GET_PRODUCT, toOffer, {
  latestOnly: true,
});

const subscribeLending = mutation(
  '_SubscribeLending',
  graphql(`
    mutation SubscribeLending($subscribeLendingInput: SubscribeLendingInput!) {
      subscribeLending(subscribeLendingInput: $subscribeLendingInput) {
        id
      }
    }
  `),
);

type Subscription = { id: string; amount: string };

export const useSubscribe = sendOnce('subscription', {
  send: (subscription: Subscription, subscribeNext: boolean) =>
    subscribeLending('SubscribeConfirmScreen', {
      subscribeLendingInput: { ...subscription, subscribeNext },
    }),
  newest: graphql(`
    query SubscribeConfirmScreen_GetNewestSubscriptions {
      lendingSubscriptions(pageInput: { pageSize: "50", after: "0" }) {
        id
        amount
        lendingProduct {
          id
        }
      }
    }
  `),
  entriesOf: ({ lendingSubscriptions }) => lendingSubscriptions,
  isOurs: ({ amount, lendingProduct }, subscription) =>
    matches([lendingProduct?.id, subscription.id], [amount, subscription.amount]),
  openList: () => openHistory('HistoryLending'),
});
