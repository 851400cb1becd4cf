import type { Area } from '../brokerage.ts';

/** Where a press leads is a page of the app itself, so that nothing needs the outside world. */
const CAMPAIGNS = [
  { name: 'Welcome', picture: 'welcome', path: '/sign_up', browser: false },
  { name: 'Recurring orders', picture: 'recurring', path: '/recurring_requests', browser: true },
  { name: 'Security', picture: 'security', path: undefined, browser: false },
];

export const campaigns: Area = {
  Query: {
    campaigns: (_, { origin, language }) =>
      CAMPAIGNS.map(({ name, picture, path, browser }) => ({
        name,
        url: path ? origin + path : null,
        browser,
        banner_url: `${origin}/sandbox/market/${picture}-wide.${language}.png`,
        mobile_banner_url: `${origin}/sandbox/market/${picture}-phone.${language}.png`,
      })),
  },
};
