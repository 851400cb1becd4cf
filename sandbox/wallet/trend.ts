/*
 * Answers a member's chart of net worth in TWD with 60 points. Prices are those of each point's
 * time, while the amounts are today's holdings, scaled down with age by shareAt. An account that
 * is worth nothing now gets an empty list.
 */
import { member } from '../auth/sessions.ts';
import type { Account, Area } from '../brokerage.ts';
import { holdingsOf, priceInTwd } from '../holdings.ts';
import { DAY } from '../market/prices.ts';
import { Decimal } from '../money.ts';

const DAYS = { DAY: 1, WEEK: 7, MONTH: 30, QUARTER: 91, HALF_YEAR: 182, YEAR: 365, ALL: 365 };
const POINTS = 60;

/** A year ago it all began with a third of what there is now. */
const shareAt = (age: number) => 1 - (age / (365 * DAY)) * 0.66;

function worthAt(account: Account, time: number) {
  const values = [...holdingsOf(account).values()].map(({ currency, balance, locked }) =>
    new Decimal(balance).plus(locked).times(priceInTwd(currency, time)),
  );
  return Decimal.sum(0, ...values).times(shareAt(Date.now() - time));
}

/** What everything that a member holds was worth. */
export const trend: Area = {
  Query: {
    netAssetTrend({ duration = 'QUARTER' }, call) {
      const account = member(call);
      if (worthAt(account, Date.now()).isZero()) return [];
      const step = (DAYS[duration] * DAY) / POINTS;
      return Array.from({ length: POINTS }, (_, index) => {
        // The first point lies a whole duration back, the last one a step before now: QUARTER
        // gives steps of 91 / 60 days, about 36.4 hours.
        const datetime = Date.now() - (POINTS - index) * step;
        return { datetime, price: worthAt(account, datetime).toFixed(2) };
      });
    },
  },
};
