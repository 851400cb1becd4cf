/**
 * Titles a sell order by its status; BLOCKED reads “Transfer Failed” here, unlike for buy orders.
 */
export const order_SELL_status_title = {
  PENDING: 'Pending for Payout',
  CANCELLED: 'Order Cancelled',
  FINAL: 'Order Successful',
  FAILURE: 'Order Failed',
  FRAUD: 'Order is Fraud',
  BLOCKED: 'Transfer Failed',
};
