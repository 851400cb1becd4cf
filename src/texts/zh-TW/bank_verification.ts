/*
 * Words binding and changing a bank account in Chinese.
 */
import type { Texts } from '../texts';
import type { bank_verification as en } from '../en/bank_verification';

/**
 * `warning` needs a phone number in tag 0 and an email address in tag 1. The USD keys repeat the
 * title for changing an account, but their warning speaks of USD trading and withdrawals instead
 * of TWD withdrawals.
 */
export const bank_verification: Texts<typeof en> = {
  title: '銀行帳戶',
  bank_name: '銀行名稱',
  bank_branch_name: '分行名稱',
  bank_account_number: '銀行帳號',
  bank_account_name: '戶名',
  warning:
    '啟用銀行轉帳購買，需綁定本人銀行帳戶，若以下顯示戶名與您實際戶名不一致請撥打客服專線 <0>{{phone}}</0> 或來信至 <1>{{email}}</1>。',
  bind_bank_account: '綁定銀行帳戶',
  update_bank_account: '變更銀行帳戶',
  update_bank_account_warning: '重新驗證期間，將暫停您的交易及台幣出金功能。',
  update_usd_bank_account: '變更銀行帳戶',
  update_usd_bank_account_warning: '重新驗證期間，將暫停您的美元交易及出金功能。',
  select_bank_name: '選擇銀行',
  select_bank_branch_name: '選擇分行',
  search_bank: '搜尋銀行',
  search_branch: '搜尋分行',
  setup_2fa_warning: '請先設定驗證方式',
};
