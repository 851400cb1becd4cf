/*
 * Words the return on investment display and its empty states, with a help link built from the
 * settings.
 */
import { HELP_CENTRE } from '@/services/settings';

export const roi = {
  empty_bar: 'Upgrade to trade and track your portfolio!',
  empty_nav: 'Start trading and your net asset value trend will be shown here.',
  return_on_investment: 'ROI',
  avg_cost: 'Average Cost',
  faq_link: `${HELP_CENTRE}/en/support/solutions/articles/return-on-investment`,
};
