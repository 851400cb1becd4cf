export const THREE_SECOND = 3_000;
export const TEN_SECONDS = 10_000;
export const THIRTY_MINUTES = 1_800_000;

/** How long the price of a pending buy order holds. */
export const PENDING_ORDER_INTERVAL_MINUTES = 10;
export const PENDING_ORDER_INTERVAL = PENDING_ORDER_INTERVAL_MINUTES * 60_000;

/** How long a user waits before another code can be sent. */
export const SMS_INTERVAL = 120_000;
export const EMAIL_INTERVAL = 60_000;
