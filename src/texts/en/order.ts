/*
 * Holds the English wording of an order from payment to payout, including the payment
 * instructions. Two sentences shared by the discard messages are composed first, as the module
 * loads, with the support address taken from the settings. Discard messages and email titles are
 * keyed by payment method, so one can be looked up by the order's method.
 */
import { CUSTOMER_SERVICE } from '@/services/settings';

/**
 * Must stay above `ALREADY_PAID`, which reads it while the module loads; a `const` read before its
 * declaration throws.
 */
const FREQUENT_CANCELLATION =
  'Please note: Buy function will be suspended when order cancellation happens frequently within a short time.';
/**
 * Quotes the label in `report_order_issue` by hand, so a new label has to be copied here too. The
 * blank line sets the cancellation notice apart as its own paragraph.
 */
const ALREADY_PAID = `If you have already paid, do not cancel this order. Press “Report Order Issue” and write to ${CUSTOMER_SERVICE.email}.\n\n${FREQUENT_CANCELLATION}`;

/**
 * ATM and SEVEN_ELEVEN orders get the full discard warning and also a title for the report email;
 * HILIFE gets the cancellation notice alone and has no such title. The 24 hours in `expired_tip`
 * and the 10 minutes in `expired_tip_for_711` are fixed wording, so they must follow a change to
 * the real time limits. The spaces in `{{ deadline }}` are dropped when the tests compare values
 * with the Chinese text.
 */
export const order = {
  order_detail: 'Order Detail',
  created_time: 'Order Time',
  final_count_down: 'Time Left',
  count_down_tip: 'Price is locked if paid by {{ deadline }}',
  expired_tip:
    'Order is valid for 24hrs, and executes at current market rate when payment is received.',
  expired_tip_for_711:
    'This barcode will expire after 10 mins. Cancel and place a new order if the barcode expires before the payment is made.',
  quantity: 'Quantity',
  total_amount: 'Total',
  convenient_store_fee: 'Convenient Store Fee',
  expired: 'Expired',
  account_number_copy_successful: 'Account number copied',
  account_name_copy_successful: 'Account name copied',
  swift_code_copy_successful: 'SWIFT Code copied',
  payment_info_atm_title: '⚠️ How to transfer payment',
  payment_info_atm_content:
    '• Any physical ATM in Taiwan\n• Internet Banking (May require card-reader or one-time password)\n• Transactions via bank counter, cash deposit or Taiwan Pay, LINE pay and JKOpay are NOT accepted and will be refunded. Individual accounts please DO NOT use business online banking.',
  payment_info_hilife_tip: 'Show following barcodes at counter',
  payment_increase_limit_title: '⚠️ How to increase daily transfer limit',
  payment_increase_limit_content:
    'Choose the “Pay Taxes or Fees (繳費繳款)” option when you transfer, or bind our deposit account as a designated account at your bank, to avoid the daily transfer limit.',
  payment_do_not_split_title: '⚠️ DO NOT split your payment',
  payment_do_not_split_content:
    'For example, do not split one payment of NT$40,000 into two payments of NT$20,000. Your order will remain pending if the payment is split.',
  payment_notice_hilife: 'Coins will be immediately credited upon receipt of payment.',
  report_order_issue: 'Report Order Issue',
  pending_order_exist_alert_title: 'Pending order exist',
  pending_order_exist_alert_message:
    'Only one order is permitted at a time. Please complete the payment first, or cancel the current pending buy order.',
  pending_order_exist_view_order: 'View Order',
  filled: 'Order Filled',
  pending_notice:
    'ⓘ The fund will be transferred to your bank account within 1-3 business days, we will send you an email when the transfer is complete.',
  receipt_tip: 'Pay now to complete the order',
  receipt_button: 'View Detail',
  expired_barcode: 'Barcode expired, please place order again.',
  discard_confirmation: {
    title: 'Confirm discard this order?',
    message: {
      ATM: ALREADY_PAID,
      HILIFE: FREQUENT_CANCELLATION,
      TWD_BALANCE: '',
      SEVEN_ELEVEN: ALREADY_PAID,
    },
  },
  report_order_issue_email_title: {
    ATM: '[Kestrova] Order remains pending after payment has been made',
    SEVEN_ELEVEN: '[Kestrova] 7-ELEVEN order remains pending despite the payment’s been made',
  },
};
