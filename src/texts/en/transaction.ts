/**
 * Labels the details of a transaction; the ID has a second label for one kind of transaction.
 */
export const transaction = {
  transaction_detail: 'Transaction Detail',
  created_time: 'Transaction Time',
  to: 'To',
  note: 'Note',
  fee: 'Fee',
  actual_amount: 'Actual Amount',
  transaction_id: 'Transaction ID (TxID)',
  transaction_id_for_line_bank: 'Transaction #',
  event_name: 'Event name',
};
