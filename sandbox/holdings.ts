import type BigNumber from 'bignumber.js';
import { kept, Refusal, type Account } from './brokerage.ts';
import { DAY, pricesOf, usdInTwd } from './market/prices.ts';
import { Decimal } from './money.ts';

export interface Holding {
  currency: string;
  balance: string;
  locked: string;
  /** What one unit cost on average, in TWD. */
  avgCost: string;
}

/** What one unit of any currency is worth in TWD. */
export function priceInTwd(currency: string, time = Date.now()) {
  if (currency === 'TWD') return '1';
  return currency === 'USD' ? usdInTwd(time) : pricesOf(currency, 'TWD', time).average;
}

/**
 * Whoever never had any of a currency has no record of it. Everything that an account opens with was bought some weeks
 * ago, each coin at its price of that day.
 */
export const holdingsOf = kept(({ owns }: Account) => {
  const opened = Object.entries(owns).map(([currency, balance], index): [string, Holding] => {
    const avgCost = priceInTwd(currency, Date.now() - (index + 1) * 20 * DAY);
    return [currency, { currency, balance, locked: '0', avgCost }];
  });
  return new Map(opened);
});

export function holdingOf(account: Account, currency: string): Holding {
  const none = { currency, balance: '0', locked: '0', avgCost: '0' };
  return holdingsOf(account).get(currency) ?? none;
}

export const notEnough = () => new Refusal(7001, 'Balance Not Enough', '餘額不足');

/** Changes what an account holds; more than it has at its disposal can't leave it. */
export function move(
  account: Account,
  currency: string,
  change: { balance?: BigNumber.Value; locked?: BigNumber.Value },
) {
  const holding = holdingOf(account, currency);
  const balance = new Decimal(holding.balance).plus(change.balance ?? 0);
  const locked = new Decimal(holding.locked).plus(change.locked ?? 0);
  if (balance.isNegative() || locked.isNegative()) throw notEnough();
  holdingsOf(account).set(currency, {
    ...holding,
    balance: balance.toFixed(),
    locked: locked.toFixed(),
  });
}

/** Takes amounts that an account has at its disposal: all of them, or none when one isn't covered. */
export function pay(account: Account, ...amounts: [currency: string, value: BigNumber.Value][]) {
  const due = new Map<string, BigNumber>();
  for (const [currency, value] of amounts) {
    due.set(currency, new Decimal(value).plus(due.get(currency) ?? 0));
  }
  for (const [currency, value] of due) {
    if (!value.gte(0)) throw new Refusal(7013, 'This is no amount.', '金額有誤。');
    if (value.gt(holdingOf(account, currency).balance)) throw notEnough();
  }
  for (const [currency, value] of due) move(account, currency, { balance: value.negated() });
}

/** Adds what was bought and lets the average cost follow. */
export function acquire(
  account: Account,
  currency: string,
  amount: BigNumber.Value,
  costInTwd: BigNumber.Value,
) {
  const { balance, locked, avgCost } = holdingOf(account, currency);
  const held = new Decimal(balance).plus(locked);
  const cost = held.times(avgCost).plus(costInTwd).div(held.plus(amount)).dp(8).toFixed();
  move(account, currency, { balance: amount });
  holdingsOf(account).get(currency)!.avgCost = cost;
}
