import type { CryptoCurrency } from '../schema.types.d.ts';

/** A product's life. While it is locked, it runs, and no choice to renew changes any more. */
export const STAGES = [
  'pending',
  'published',
  'fundraising',
  'preparing',
  'running',
  'locked',
  'finished',
] as const;

export type Stage = (typeof STAGES)[number];

export interface Tag {
  text: { en: string; 'zh-TW': string };
  icon: string;
  color: string;
}

export interface Terms {
  id: string;
  type: 'lending' | 'defi';
  currency: CryptoCurrency;
  days: number;
  /** Rates a year: the final one, or the expected range. */
  rate: string;
  range?: [least: string, most: string];
  /** The step of a subscription, the most of one member, and the most of all. */
  unit: string;
  most: string;
  cap: string;
  /** What others have subscribed. */
  others: string;
  stake?: string;
  tag?: Tag;
  pageId?: string;
  /** The product that follows at maturity. */
  next?: string;
  stage: Stage;
}

const HOT: Tag = {
  text: { en: 'Hot', 'zh-TW': '熱門' },
  icon: 'icon-tag-fire',
  color: '#ee5457',
};
const STAKERS: Tag = {
  text: { en: 'QOX Only', 'zh-TW': 'QOX 專屬' },
  icon: 'icon-tag-qox',
  color: '#2e4692',
};
const ETHEREUM: Tag = {
  text: { en: 'ETH 2.0', 'zh-TW': 'ETH 2.0' },
  icon: 'icon-tag-rocket',
  color: '#324aaf',
};

const lending = { type: 'lending' } as const;
const defi = { type: 'defi' } as const;

/** The products on offer, in display order. */
export const TERMS: Terms[] = [
  {
    ...lending,
    id: 'BTC30-0112',
    currency: 'BTC',
    days: 30,
    rate: '0.035',
    unit: '0.001',
    most: '1',
    cap: '50',
    others: '20.58',
    tag: HOT,
    stage: 'fundraising',
  },
  {
    ...lending,
    id: 'ETH30-0108',
    currency: 'ETH',
    days: 30,
    rate: '0.045',
    range: ['0.03', '0.05'],
    unit: '0.1',
    most: '32',
    cap: '1200',
    others: '846.3',
    tag: ETHEREUM,
    pageId: 'eth2-staking',
    stage: 'fundraising',
  },
  {
    ...lending,
    id: 'USDT90-0054',
    currency: 'USDT',
    days: 90,
    rate: '0.085',
    unit: '100',
    most: '5000',
    cap: '300000',
    others: '121400',
    stake: '3000',
    tag: STAKERS,
    stage: 'fundraising',
  },
  {
    ...lending,
    id: 'USDC14-0201',
    currency: 'USDC',
    days: 14,
    rate: '0.06',
    unit: '50',
    most: '2000',
    cap: '80000',
    others: '80000',
    stage: 'fundraising',
  },
  {
    ...lending,
    id: 'SOL30-0031',
    currency: 'SOL',
    days: 30,
    rate: '0.052',
    unit: '0.5',
    most: '200',
    cap: '9000',
    others: '0',
    stage: 'published',
  },
  {
    ...lending,
    id: 'LINK60-0009',
    currency: 'LINK',
    days: 60,
    rate: '0.021',
    unit: '1',
    most: '800',
    cap: '20000',
    others: '17250',
    stage: 'preparing',
  },
  {
    ...lending,
    id: 'BTC30-0111',
    currency: 'BTC',
    days: 30,
    rate: '0.032',
    unit: '0.001',
    most: '1',
    cap: '50',
    others: '49.2',
    next: 'BTC30-0112',
    stage: 'running',
  },
  {
    ...lending,
    id: 'ETH30-0107',
    currency: 'ETH',
    days: 30,
    rate: '0.042',
    unit: '0.1',
    most: '32',
    cap: '1200',
    others: '1180.4',
    next: 'ETH30-0108',
    pageId: 'eth2-staking',
    stage: 'locked',
  },
  {
    ...lending,
    id: 'BTC30-0110',
    currency: 'BTC',
    days: 30,
    rate: '0.03',
    unit: '0.001',
    most: '1',
    cap: '50',
    others: '47.75',
    stage: 'finished',
  },
  {
    ...defi,
    id: 'ORB-USDT-22',
    currency: 'USDT',
    days: 60,
    rate: '0.1',
    range: ['0.08', '0.14'],
    unit: '10',
    most: '20000',
    cap: '1000000',
    others: '385600',
    stage: 'fundraising',
  },
  {
    ...defi,
    id: 'ORB-USDT-21',
    currency: 'USDT',
    days: 60,
    rate: '0.1',
    range: ['0.07', '0.12'],
    unit: '10',
    most: '20000',
    cap: '1000000',
    others: '912000',
    stake: '3000',
    next: 'ORB-USDT-22',
    stage: 'running',
  },
];
