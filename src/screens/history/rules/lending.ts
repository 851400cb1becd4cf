import { UNKNOWN } from 'kestrova-native-ui';
import { LendingProductStatus, LendingSubscriptionState } from '@/api/money/states';

type Subscription = {
  state: string | null | undefined;
  lendingProduct: { status: string | null | undefined } | null | undefined;
};

/** Whether a product takes subscriptions still, or has yet to begin. */
export const isWaiting = ({ lendingProduct }: Subscription) =>
  lendingProduct?.status === LendingProductStatus.FUNDRAISING ||
  lendingProduct?.status === LendingProductStatus.PREPARING;

/** How a subscription stands: before its product begins it is pending, whatever the server calls it. */
export const shownState = (subscription: Subscription) =>
  isWaiting(subscription) ? LendingSubscriptionState.PENDING : (subscription.state ?? UNKNOWN);
