import type { Texts } from '../texts';
import type { partner_withdrawal as en } from '../en/partner_withdrawal';

export const partner_withdrawal: Texts<typeof en> = {
  title: '轉帳處理中',
  request: '第三方服務希望從您的錢包轉帳。',
  desc: '您的轉帳正在處理中，區塊鏈網路可能需要一些時間確認交易。',
  note: '💁♀️ 您可以在轉帳紀錄中查看 TxID。交易完成後，我們會以電子郵件通知您。',
};
