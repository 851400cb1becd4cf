import type { Texts } from '../texts';
import type { order_SELL_status_title as en } from '../en/order_SELL_status_title';

export const order_SELL_status_title: Texts<typeof en> = {
  PENDING: '等待匯款中',
  CANCELLED: '交易已取消',
  FINAL: '交易完成',
  FAILURE: '交易失敗',
  FRAUD: '此交易為詐欺',
  BLOCKED: '匯款失敗',
};
