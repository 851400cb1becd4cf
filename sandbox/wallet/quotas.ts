import { visitor } from '../auth/sessions.ts';
import type { Account, Area, Call } from '../brokerage.ts';
import { transactionsOf } from '../ledger.ts';
import { DAY } from '../market/prices.ts';
import { amount, Decimal } from '../money.ts';

type Fiat = 'TWD' | 'USD';

/** The most that leaves the brokerage at once, in a day and in 30 days. */
const LIMITS = {
  TWD: { once: '1500000', day: '3000000', month: '20000000' },
  USD: { once: '50000', day: '100000', month: '600000' },
};

type Period = keyof (typeof LIMITS)[Fiat];

const DAYS = { day: 1, month: 30 };

/** What has been paid out lately, fees included. */
function paidOut(account: Account, fiat: Fiat, days: number) {
  const payouts = transactionsOf(account).filter(
    ({ type, status, baseAmount, createdAt }) =>
      type === 'FIAT_WITHDRAWAL' &&
      status !== 'CANCELLED' &&
      baseAmount.currency === fiat &&
      createdAt > Date.now() - days * DAY,
  );
  return payouts.reduce(
    (sum, { baseAmount, fee }) => sum.plus(baseAmount.value).plus(fee),
    new Decimal(0),
  );
}

/** What a member may still have paid out; a company has a contract of its own. */
export function quotaOf(account: Account | undefined, fiat: Fiat, period: Period) {
  if (account?.isCompany) return 'unlimited';
  const limit = LIMITS[fiat][period];
  if (!account || period === 'once') return limit;
  const left = new Decimal(limit).minus(paidOut(account, fiat, DAYS[period]));
  return Decimal.max(0, left).toFixed();
}

const quota = (fiat: Fiat, period: Period) => (_: unknown, call: Call) =>
  amount(fiat, quotaOf(visitor(call), fiat, period));

/** The same in every market. */
export const quotas: Area = {
  Market: {
    perSellTWDQuota: quota('TWD', 'once'),
    remainingDailyOutboundTWDQuota: quota('TWD', 'day'),
    remainingMonthlyOutboundTWDQuota: quota('TWD', 'month'),
    perSellUSDQuota: quota('USD', 'once'),
    remainingDailyOutboundUSDQuota: quota('USD', 'day'),
    remainingMonthlyOutboundUSDQuota: quota('USD', 'month'),
  },
};
