import type { Texts } from '../texts';
import type { transaction_status_title as en } from '../en/transaction_status_title';

export const transaction_status_title: Texts<typeof en> = {
  PENDING: '轉帳處理中',
  CANCELLED_BY_RECIPIENT: '轉帳已被接收者取消',
  CANCELLED_BY_SENDER: '轉帳已被發送者取消',
  CANCELLED: '轉帳已取消',
  FINAL: '轉帳完成',
  SENT: '已送出',
  FAILURE: '轉帳失敗',
  UNCLAIMED: '轉帳未被領取',
  PROCESSING: '轉帳處理中',
  UNKNOWN: '轉帳處理中',
  RETRYABLE: '轉帳處理中',
  KGI_POSSIBLE_FAILED: '轉帳處理中',
  REFUNDED: '已退款',
  REFUNDING: '退款中',
  FUNDRAISING: '圈存購買Ravilo產品',
  SUBMITTED: '成功',
  DONE: '成功',
  REJECTED: '已駁回',
  SUSPECT: '審核中',
  TWD_DEPOSIT_ACCEPTED: '入金成功',
  SUBMITTING: '送出中',
  CONFIRMED: '已確認',
};
