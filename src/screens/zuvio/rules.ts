import { BigNumber, type MaybeText } from 'kestrova-native-ui';

export const PAYMENT_STATE = {
  PENDING: 'PENDING',
  CANCELLED: 'CANCELLED',
  CUSTOMER_PAID: 'CUSTOMER_PAID',
  CUSTOMER_PAY_FAILED: 'CUSTOMER_PAY_FAILED',
  OVERDUE: 'OVERDUE',
} as const;

/** How long an agent's request can be paid. */
export const DURATION_INTERVAL_MINUTES = 5;

/** The most digits of an amount, those before and after the point together. */
export const MAX_DIGITS = 15;

type Payee = { agentName?: MaybeText; title: MaybeText };

export const payeeOf = ({ agentName, title }: Payee) =>
  [agentName, title].filter(Boolean).join('-');

/** What the agent gets. The fee is in the same coin. */
export const netAmount = (amount: MaybeText, fee: MaybeText) =>
  new BigNumber(amount ?? NaN).minus(fee ?? NaN).toFixed();
