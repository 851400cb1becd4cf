/**
 * Titles a buy order by its status; FINAL, CHECKED and SETTLED all read as a successful payment.
 */
export const order_BUY_status_title = {
  PENDING: 'Payment Processing',
  CANCELLED: 'Payment Cancelled',
  FINAL: 'Payment Successful',
  FAILURE: 'Payment Failed',
  FRAUD: 'Order is Fraud',
  CHECKED: 'Payment Successful',
  SETTLED: 'Payment Successful',
  BLOCKED: 'Payment Blocked',
  OVERDUE: 'Order is Overdue',
};
