/** Where things stand, in the words of the server. Most of them arrive in lower case. */

export const TransactionSide = {
  RECEIVE: 'receive',
  SEND: 'send',
  WITHDRAW: 'withdraw',
  FIAT_WITHDRAW: 'withdraw',
} as const;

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

export const StakeState = {
  SUBMITTING: 'submitting',
  SUBMITTED: 'submitted',
  STAKED: 'staked',
  SUSPECT: 'suspect',
  REJECTED: 'rejected',
  UNSTAKING: 'unstaking',
  UNSTAKED: 'unstaked',
  EXPIRED: 'expired',
} as const;

export const NftTransactionStatus = {
  SUBMITTING: 'submitting',
  SUBMITTED: 'submitted',
  PROCESSING: 'processing',
  PENDING: 'pending',
  RETRYABLE: 'retryable',
  CONFIRMED: 'confirmed',
} as const;

export const NftOrderState = {
  SUBMITTING: 'submitting',
  SUBMITTED: 'submitted',
  PROCESSING: 'processing',
  UNKNOWN: 'unknown',
  CONFIRMED: 'confirmed',
  FINAL: 'final',
  CANCELLED: 'cancelled',
} as const;
