import { WEB_ORIGINS } from '@/services/settings';
import type { Texts } from '../texts';
import type { profile as en } from '../en/profile';

export const profile: Texts<typeof en> = {
  account: '帳戶',
  account_setting: '帳戶設定',
  setting: '設定',
  language: '語言',
  contact_us: '聯絡我們',
  faq: '常見問題',
  user_feedback: '意見回饋',
  otc: '公司戶 OTC 場外交易服務',
  otc_url: `${WEB_ORIGINS.production}/zh-TW/otc`,
  passcode: 'PIN 碼',
  invoice: '電子發票載具設定',
  notification: '通知設定',
  two_factor: '雙重驗證',
  auto_logout: '自動登出',
  change_password: '變更密碼',
  redemption: '兌換碼',
  api: '應用程式與網站',
  fiatCurrency: '匯率',
  currency_description: '價格僅供參考。支援的幣別與最新報價，請以實際買賣頁面為準。',
  fees_and_limits: '手續費與限制',
  payment_methods: '付款方式',
  payment_methods_desc: '綁定銀行帳戶',
  delete_account: '刪除帳戶',
  delete_account_success: '已收到您的申請，目前正在處理中。',
  continue_to_verify: '繼續身分驗證',
};
