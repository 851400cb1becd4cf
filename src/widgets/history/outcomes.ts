export type Outcome = 'success' | 'warning' | 'error';

/**
 * How every kind of record can stand. Spelling counts: orders, coins and payments tell their state in capitals,
 * collectibles, yield and stakes in small letters, and a rejected stake is tried again while a rejected order is not.
 */
const STATES: Record<Outcome, string> = {
  success: `
    FINAL SETTLED CHECKED REFUNDED DONE SUBMITTED CUSTOMER_PAID
    final confirmed subscribed settled staked`,
  warning: `
    SENT PENDING PROCESSING RETRYABLE UNCLAIMED KGI_POSSIBLE_FAILED SUSPECT FUNDRAISING REFUNDING
    pending submitting submitted processing retryable unknown suspect rejected unstaking expired`,
  error: `
    CANCELLED CANCELLED_BY_RECIPIENT CANCELLED_BY_SENDER FAILURE FRAUD BLOCKED OVERDUE REJECTED CUSTOMER_PAY_FAILED
    cancelled unstaked`,
};

const OUTCOMES = new Map(
  Object.entries(STATES).flatMap(([outcome, states]) =>
    states
      .trim()
      .split(/\s+/)
      .map((state) => [state, outcome as Outcome]),
  ),
);

/** How a record has ended, or is about to; nothing for a state that the server has added since. */
export const outcomeOf = (state: string | null | undefined) => OUTCOMES.get(state ?? '');

/** A receipt shows what has only been sent in as running, and a loan too, of which lists say nothing. */
export const outcomeOnReceipt = (state: string | null | undefined) =>
  state === 'SUBMITTED' || state === 'LENDING' ? 'warning' : outcomeOf(state);
