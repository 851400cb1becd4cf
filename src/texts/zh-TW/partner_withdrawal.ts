import type { Texts } from '../texts';
import type { partner_withdrawal as en } from '../en/partner_withdrawal';

export const partner_withdrawal: Texts<typeof en> = {
  confirm_title: '確認轉帳',
  request:
    '第三方服務希望從您的錢包轉帳。此處無法顯示轉帳金額與收款人，請確定是您本人剛才在該服務提出申請，再繼續操作。',
  title: '轉帳處理中',
  desc: '您的轉帳正在處理中，區塊鏈網路可能需要一些時間確認交易。',
  note: '💁‍♀️ 您可以在轉帳紀錄中查看 TxID。交易完成後，我們會以電子郵件通知您。',
};
