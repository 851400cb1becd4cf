/** What a member may do, as the profile's `accountLevel` tells it. */
export const STAGE = {
  GUEST: 0,
  CAN_RECEIVE_AND_SEND: 1,
  CAN_TRADE_AND_ABOVE: 2,
} as const;
