import type { Texts } from '../texts';
import type { signup_successful as en } from '../en/signup_successful';

export const signup_successful: Texts<typeof en> = {
  tier1: '身分驗證',
  tier1_title: '身分驗證資料已提交',
  tier1_desc:
    '太好了！您已提交 LV1 申請所需的所有資料，審核需要 5-10 個工作天，結果將以電子郵件通知您。\n\n接著申請 LV2，就能開始使用台幣交易。',
  tier1_next_action: '繼續 LV2 驗證',
  tier2: '銀行帳戶驗證',
  tier2_title: '銀行帳戶資料已提交',
  tier2_desc: '您已完成所有步驟！審核需要 1-2 個工作天，結果將以簡訊及電子郵件通知您。',
};
