import { HELP_CENTRE } from '@/services/settings';

export const announcement = {
  nav_title: 'Announcement',
  nav_link: `${HELP_CENTRE}/en/support/solutions/folders/announcements`,
  recurring_orders_link: `${HELP_CENTRE}/en/support/solutions/articles/recurring-orders`,
  recurring_orders: 'Recurring Orders. Start investing with just $100 TWD.',
  top_currency_title: 'Pin your favorite crypto!',
  top_currency_desc: 'Visit “Edit” under “Market” to pin the crypto that you love.',
  top_currency_link: `${HELP_CENTRE}/en/support/solutions/articles/market-list`,
};
