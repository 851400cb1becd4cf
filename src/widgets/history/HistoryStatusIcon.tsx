import { StatusFailure, StatusPending, StatusSuccess } from 'kestrova-native-ui';

/** Orders, coins and payments tell their state in capitals, collectibles and yield in small letters. */
const SUCCESS = `FINAL SETTLED CHECKED REFUNDED DONE CUSTOMER_PAID confirmed final subscribed settled`;

const IN_PROGRESS = `
  SENT PENDING PROCESSING RETRYABLE UNCLAIMED LENDING KGI_POSSIBLE_FAILED SUSPECT FUNDRAISING REFUNDING SUBMITTED
  processing unknown submitting submitted pending retryable`;

const FAILURE = `
  CANCELLED CANCELLED_BY_RECIPIENT CANCELLED_BY_SENDER FAILURE FRAUD BLOCKED OVERDUE REJECTED CUSTOMER_PAY_FAILED
  cancelled`;

const ICONS = new Map(
  [
    [SUCCESS, <StatusSuccess key="success" />] as const,
    [IN_PROGRESS, <StatusPending key="pending" />] as const,
    [FAILURE, <StatusFailure key="failure" />] as const,
  ].flatMap(([states, icon]) =>
    states
      .trim()
      .split(/\s+/)
      .map((state) => [state, icon] as const),
  ),
);

/** How any record of the history stands; nothing for a state that tells neither way. */
export const HistoryStatusIcon = ({ status }: { status: string }) => ICONS.get(status);
