import type { Texts } from '../texts';
import type { transaction as en } from '../en/transaction';

export const transaction: Texts<typeof en> = {
  transaction_detail: '交易明細',
  created_time: '交易時間',
  to: '接收方',
  note: '備註',
  fee: '手續費',
  actual_amount: '實際數量',
  transaction_id: '交易編號（TxID）',
  transaction_id_for_line_bank: '交易編號',
  event_name: '活動名稱',
};
