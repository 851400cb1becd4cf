import type { Account, NewAccount } from './brokerage.ts';

/** What every account is unless it says otherwise: a verified member who may trade. */
const STANDARD: Omit<Account, 'email' | 'shows' | 'name'> = {
  password: 'Sandbox123',
  level: 2,
  isActivated: true,
  isCompany: false,
  isAgent: false,
  agreesToTerms: true,
  secondFactor: 'SMS',
  confirmsDevices: false,
  verification: 'verified',
  banks: ['TWD'],
  owns: {},
  owes: false,
};

/** The accounts that all areas share. */
export const ACCOUNTS: NewAccount[] = [
  {
    email: 'member@example.com',
    shows: 'Level 2, codes by SMS, every bank account bound',
    name: '林美玲',
    banks: ['TWD', 'USD', 'LINE'],
    owns: {
      TWD: '256800',
      USD: '4200.5',
      BTC: '0.1842',
      ETH: '2.35',
      USDT: '1830.25',
      SOL: '14.7',
      DOGE: '5200',
      QOX: '18500',
    },
  },
  {
    email: 'authenticator@example.com',
    shows: 'Level 2, codes of an app, collects payments',
    name: '陳柏翰',
    secondFactor: 'APP',
    totpSeed: 'KZXW6ZDFNRUW4Z3TMFXGIYTP',
    isAgent: true,
    banks: ['TWD', 'USD'],
    owns: { TWD: '82000', USD: '950', BTC: '0.052', ETH: '0.8', USDC: '640', LINK: '120' },
  },
  {
    email: 'level1@example.com',
    shows: 'Level 1, no second factor, may send but not trade',
    name: '王志明',
    level: 1,
    secondFactor: 'NOT_ACTIVATED',
    banks: [],
    owns: { BTC: '0.0125', USDT: '300' },
  },
  {
    email: 'new@example.com',
    shows: 'Just signed up, address not confirmed yet',
    name: '',
    level: 0,
    isActivated: false,
    secondFactor: 'NOT_ACTIVATED',
    verification: 'unverified',
    banks: [],
  },
  {
    email: 'company@example.com',
    shows: 'A company',
    name: '晨光貿易有限公司',
    isCompany: true,
    owns: { TWD: '5400000', BTC: '1.25', USDT: '98000' },
  },
  { email: 'empty@example.com', shows: 'Level 2, owns nothing', name: '黃雅婷' },
  {
    email: 'pending@example.com',
    shows: 'Has a buy order that awaits its payment',
    name: '張家豪',
    owns: { TWD: '12000', ETH: '0.42' },
    owes: true,
  },
  {
    email: 'device@example.com',
    shows: 'Signs in only from devices confirmed by mail',
    name: '李怡君',
    confirmsDevices: true,
    owns: { TWD: '30000', ADA: '1500' },
  },
];

export const openAccount = (account: NewAccount): Account =>
  structuredClone({ ...STANDARD, ...account });
