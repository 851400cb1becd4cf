import { CUSTOMER_SERVICE } from '@/services/settings';
import type { Texts } from '../texts';
import type { order as en } from '../en/order';

const FREQUENT_CANCELLATION = '請注意：若短時間內頻繁取消訂單，將暫停您的購買功能。';
const ALREADY_PAID = `若您已付款，請勿取消此訂單，請點選「回報訂單問題」並來信至 ${CUSTOMER_SERVICE.email}。\n\n${FREQUENT_CANCELLATION}`;

export const order: Texts<typeof en> = {
  order_detail: '訂單明細',
  created_time: '下單時間',
  final_count_down: '剩餘時間',
  count_down_tip: '於 {{ deadline }} 前付款，即可鎖定價格',
  expired_tip: '下單 24 小時內仍可進行付款，系統將依您付款當下的幣價重新計算成交數量',
  expired_tip_for_711: '此 7-11 超商繳費訂單已超過 10 分鐘付款時限。請捨棄此訂單並重新下單。',
  quantity: '數量',
  total_amount: '總計',
  convenient_store_fee: '超商手續費',
  expired: '已逾時',
  account_number_copy_successful: '已複製帳號',
  account_name_copy_successful: '已複製戶名',
  swift_code_copy_successful: '已複製 SWIFT Code',
  payment_info_atm_title: '⚠️ 如何轉帳付款',
  payment_info_atm_content:
    '• 全台實體 ATM\n• 網路銀行（可能需要讀卡機或一次性密碼）\n• 不接受臨櫃匯款、現金存款，以及台灣 Pay、LINE Pay、街口支付轉帳，款項將予以退還。個人戶請勿使用企業網銀轉帳。',
  payment_info_hilife_tip: '請於櫃檯出示以下條碼',
  payment_increase_limit_title: '⚠️ 如何提高每日轉帳限額',
  payment_increase_limit_content:
    '轉帳時選擇「繳費繳款」，或將 Kestrova 的入金帳戶設為約定帳戶，即不受每日轉帳限額 3萬元（依銀行而異）的限制。',
  payment_do_not_split_title: '⚠️ 請勿分次付款',
  payment_do_not_split_content:
    '例如應付 NT$40,000，請勿分成兩筆 NT$20,000 轉帳。分次付款將使訂單停留在等待付款的狀態。',
  payment_notice_hilife: '收到款項後，加密貨幣將立即存入您的錢包。',
  report_order_issue: '回報訂單問題',
  pending_order_exist_alert_title: '您有一筆未付款的訂單',
  pending_order_exist_alert_message: '一次僅能有一筆訂單，請先完成付款，或取消尚未付款的買單。',
  pending_order_exist_view_order: '查看訂單',
  filled: '訂單已成交',
  pending_notice: 'ⓘ 款項將於 1-3 個工作天內匯入您的銀行帳戶，匯款完成後將以電子郵件通知您。',
  receipt_tip: '立即付款以完成訂單',
  receipt_button: '查看明細',
  expired_barcode: '條碼已失效，請重新下單。',
  discard_confirmation: {
    title: '確定要捨棄此訂單嗎？',
    message: {
      ATM: ALREADY_PAID,
      HILIFE: FREQUENT_CANCELLATION,
      TWD_BALANCE: '',
      SEVEN_ELEVEN: ALREADY_PAID,
    },
  },
  report_order_issue_email_title: {
    ATM: '[Kestrova] 已完成付款，但訂單仍在等待中',
    SEVEN_ELEVEN: '[Kestrova] 已於 7-ELEVEN 完成付款，但訂單仍在等待中',
  },
};
