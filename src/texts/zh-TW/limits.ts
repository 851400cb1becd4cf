import { HELP_CENTRE } from '@/services/settings';
import type { Texts } from '../texts';
import type { limits as en } from '../en/limits';

export const limits: Texts<typeof en> = {
  login_tip: '登入後即可查看您的限額。',
  level: '您目前的等級為 LV{{level}}',
  level1_access: '您可以接收與發送加密貨幣。',
  level2_access: '您可以接收、發送與買賣加密貨幣。',
  raise_limit: '提高限額',
  raise_limit_faq_link: `${HELP_CENTRE}/zh-TW/support/solutions/articles/raise-limits`,
  send: '發送',
  buy_with_bank: '以銀行轉帳買入',
  twd_payout: '台幣出金',
  send_sub_title: '所有幣種合計，以台幣計價',
  raise_tip: '完成 LV2 驗證，即可開始買賣加密貨幣。',
  enable_buy: '開通買入',
  enable_sell: '開通賣出',
  daily_limit: '每日限額',
  monthly_limit: '每月限額',
  quota_24h: '24 小時額度',
  quota_daily: '每日額度',
  quota_monthly: '每月額度',
  sell: '賣出',
  withdrawal: '出金',
  daily_limit_quota: '每日限額 <0>{{current}} TWD</0> / {{max}}',
  monthly_limit_quota: '每月限額 <0>{{current}} TWD</0> / {{max}}',
  renew_tip_for_daily: '* 額度於每日 15:00:00 更新',
  renew_tip_for_monthly: '* 額度於每月 1 日 00:00:00 更新',
  unlimited_tip: '以台幣餘額付款，買入不限額度。',
};
