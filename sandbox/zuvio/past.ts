import { DAY } from '../market/prices.ts';
import type { Payment } from './payments.ts';

/** The sides of the payments that were made before. */
const PAYER = 'member@example.com';
const AGENT = 'authenticator@example.com';

const THANKS = '/sandbox/zuvio/thanks.html';
const CANCELLED = '/sandbox/zuvio/cancelled.html';

/** Requests of merchants that await a payer: with return addresses, without any, and with one that is no web page. */
export const MERCHANTS = (): Payment[] =>
  [
    { id: 'tea-house', title: '永康茶館', confirmUrl: THANKS, cancelUrl: CANCELLED },
    { id: 'book-shop', title: 'Lantern Books' },
    { id: 'trap', title: 'Trap', confirmUrl: 'javascript:alert(document.domain)' },
  ].map((merchant) => ({
    ...merchant,
    state: 'PENDING',
    currency: 'USDT',
    amount: '12.5',
    createdAt: Date.now(),
    updatedAt: Date.now(),
    expireAt: Date.now() + DAY,
  }));

const SHOPS = ['永康茶館', 'Lantern Books', 'Night market 12', '藍月咖啡', 'Harbour Bikes'];
const COINS = ['USDT', 'BTC', 'ETH', 'QOX', 'USDC'] as const;
const AMOUNTS = ['8.25', '0.00042', '0.0125', '1250', '31.74603175'];

/** Most payments came off; these didn't. */
const FAILURES: Record<number, Payment['state']> = {
  4: 'OVERDUE',
  9: 'CANCELLED',
  14: 'CUSTOMER_PAY_FAILED',
};

const COUNT = 45;

/** As many as take more than two pages; the newest one can still be paid. */
export const pastPayments = (): Payment[] =>
  Array.from({ length: COUNT }, (_, index) => {
    const createdAt = Date.now() - index * 1.7 * DAY;
    const isPending = index === 0;
    const state = isPending ? 'PENDING' : (FAILURES[index % 20] ?? 'CUSTOMER_PAID');
    const paidAt = state === 'CUSTOMER_PAID' ? createdAt + 40_000 : undefined;
    return {
      id: `2026-${String(COUNT - index).padStart(4, '0')}`,
      state,
      title: SHOPS[index % SHOPS.length]!,
      currency: COINS[index % COINS.length]!,
      amount: AMOUNTS[index % AMOUNTS.length]!,
      payer: PAYER,
      agent: index % 3 === 0 ? AGENT : undefined,
      createdAt,
      updatedAt: paidAt ?? createdAt,
      paidAt,
      expireAt: createdAt + (isPending ? DAY : 300_000),
    };
  });
