import { HELP_CENTRE, WEB_ORIGINS } from '@/services/settings';
import type { Texts } from '../texts';
import type { nav as en } from '../en/nav';

export const nav: Texts<typeof en> = {
  trade: '交易',
  yield: 'Ravilo',
  services: '服務',
  faqLink: `${HELP_CENTRE}/zh-TW/support/solutions`,
  group: {
    title: '集團',
    kestrova: { title: 'Kestrova', desc: '輕鬆買賣加密貨幣' },
    qox: { title: 'Kestrova | QOX', desc: '專業交易者的交易所' },
    hq: { title: 'Kestrova 實體門市', desc: '專人面對面為您服務' },
    tolven: { title: 'Tolven', desc: '數位資產託管服務' },
  },
  user: {
    accountLevels: '會員等級',
    settings: '設定',
    logOut: '登出',
  },
  tabs: {
    market: '市場',
    yield: 'Ravilo',
    nft: 'NFT',
    asset: '錢包',
    profile: '我的',
  },
  recurringOrders: { title: '定期定額', path: '/recurring_requests' },
  otc: { title: 'OTC 場外交易', link: `${WEB_ORIGINS.production}/zh-TW/otc` },
  zuvio: { title: 'Zuvio 商家服務', link: `${WEB_ORIGINS.production}/zh-TW/zuvio` },
  announcement: {
    detailLink: `${HELP_CENTRE}/zh-TW/support/solutions/folders/announcements`,
  },
};
