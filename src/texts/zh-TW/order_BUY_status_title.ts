import type { Texts } from '../texts';
import type { order_BUY_status_title as en } from '../en/order_BUY_status_title';

export const order_BUY_status_title: Texts<typeof en> = {
  PENDING: '付款處理中',
  CANCELLED: '付款已取消',
  FINAL: '付款完成',
  FAILURE: '付款失敗',
  FRAUD: '此交易為詐欺',
  CHECKED: '付款完成',
  SETTLED: '付款完成',
  BLOCKED: '付款失敗',
  OVERDUE: '逾時未付款',
};
