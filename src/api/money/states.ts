/** Where things stand, in the words of the server. Most of them arrive in lower case. */

export const LendingProductStatus = {
  PENDING: 'pending',
  PUBLISHED: 'published',
  FUNDRAISING: 'fundraising',
  PREPARING: 'preparing',
  RUNNING: 'running',
  FINISHED: 'finished',
} as const;

export const LendingSubscriptionState = {
  SUBSCRIBED: 'subscribed',
  CANCELLED: 'cancelled',
  SETTLED: 'settled',
  PENDING: 'pending',
} as const;
