import { HELP_CENTRE } from '@/services/settings';
import type { Texts } from '../texts';
import type { roi as en } from '../en/roi';

export const roi: Texts<typeof en> = {
  empty_bar: '升級會員等級，開始交易並追蹤您的投資績效！',
  empty_nav: '開始交易後，這裡會顯示您的資產淨值走勢。',
  return_on_investment: '報酬率',
  avg_cost: '平均成本',
  faq_link: `${HELP_CENTRE}/zh-TW/support/solutions/articles/return-on-investment`,
};
