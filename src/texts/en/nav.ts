/*
 * Supplies the English navigation labels along with the addresses some of them lead to. Absolute
 * links are built from the settings when the module loads, while the recurring orders entry
 * carries a path without an origin.
 */
import { HELP_CENTRE, WEB_ORIGINS } from '@/services/settings';

/**
 * The tab labels and the OTC link are also spelled out in `tabs` and `otc`, so a change here
 * doesn't reach them.
 */
export const nav = {
  trade: 'Trade',
  yield: 'Yield',
  services: 'Services',
  faqLink: `${HELP_CENTRE}/en/support/solutions`,
  group: {
    title: 'Group',
    kestrova: { title: 'Kestrova', desc: 'Buy and sell crypto with ease' },
    qox: { title: 'Kestrova | QOX', desc: 'The exchange for advanced traders' },
    hq: { title: 'Kestrova Store', desc: 'Visit us and talk to our team' },
    tolven: { title: 'Tolven', desc: 'Custody for digital assets' },
  },
  user: {
    accountLevels: 'Account Levels',
    settings: 'Settings',
    logOut: 'Log Out',
  },
  tabs: {
    market: 'Market',
    yield: 'Yield',
    nft: 'NFT',
    asset: 'Wallet',
    profile: 'Profile',
  },
  recurringOrders: { title: 'Recurring Orders', path: '/recurring_requests' },
  otc: { title: 'OTC Trading Desk', link: `${WEB_ORIGINS.production}/en/otc` },
  zuvio: { title: 'Zuvio Merchant', link: `${WEB_ORIGINS.production}/en/zuvio` },
  announcement: {
    detailLink: `${HELP_CENTRE}/en/support/solutions/folders/announcements`,
  },
};
