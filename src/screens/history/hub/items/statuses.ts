import type { HistoryItemProps } from '@/widgets/history/HistoryItem';

const HISTORY_SUCCESS_STATUSES = ['FINAL', 'SETTLED', 'CHECKED', 'REFUNDED', 'DONE', 'SUBMITTED'];

const HISTORY_WARNING_STATUSES = [
  'SENT',
  'PENDING',
  'PROCESSING',
  'RETRYABLE',
  'UNCLAIMED',
  'KGI_POSSIBLE_FAILED',
  'SUSPECT',
  'FUNDRAISING',
  'REFUNDING',
];

const HISTORY_ERROR_STATUSES = [
  'CANCELLED',
  'CANCELLED_BY_RECIPIENT',
  'CANCELLED_BY_SENDER',
  'FAILURE',
  'FRAUD',
  'BLOCKED',
  'OVERDUE',
  'REJECTED',
];

export type Outcome = NonNullable<HistoryItemProps['outcome']>;

/** How an order or a transaction of this status has ended, or is about to. */
export function outcomeOf(status: string | null): Outcome | undefined {
  const isOneOf = (statuses: string[]) => status !== null && statuses.includes(status);
  if (isOneOf(HISTORY_SUCCESS_STATUSES)) return 'success';
  if (isOneOf(HISTORY_WARNING_STATUSES)) return 'warning';
  return isOneOf(HISTORY_ERROR_STATUSES) ? 'error' : undefined;
}
