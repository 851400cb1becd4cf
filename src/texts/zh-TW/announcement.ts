/*
 * Gives the announcement texts in Chinese, with help centre links built from the settings on load.
 */
import { HELP_CENTRE } from '@/services/settings';
import type { Texts } from '../texts';
import type { announcement as en } from '../en/announcement';

/**
 * The language is written into each link's path, so a link copied from another language needs
 * `zh-TW` put in.
 */
export const announcement: Texts<typeof en> = {
  nav_title: '公告',
  nav_link: `${HELP_CENTRE}/zh-TW/support/solutions/folders/announcements`,
  recurring_orders_link: `${HELP_CENTRE}/zh-TW/support/solutions/articles/recurring-orders`,
  recurring_orders: '小資輕鬆存幣，定期定額 100 元起',
  top_currency_title: '開始置頂您最常關注的幣種！',
  top_currency_desc:
    '透過市場頁的 “編輯” 設定欲置頂的幣種，讓您可開啟 APP 立即查看最常關注的幣種。',
  top_currency_link: `${HELP_CENTRE}/zh-TW/support/solutions/articles/market-list`,
};
