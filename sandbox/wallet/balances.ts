import type BigNumber from 'bignumber.js';
import { member } from '../auth/sessions.ts';
import { kept, Refusal, type Account, type Area } from '../brokerage.ts';
import { DAY, LISTED_COINS, pricesOf, usdInTwd } from '../market/prices.ts';
import { Decimal } from '../money.ts';

interface Holding {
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

/** Everything that an account opens with was bought some weeks ago, each coin at its price of that day. */
const holdingsOf = kept(({ owns }: Account) => {
  const opened = Object.entries({ TWD: '0', USD: '0', ...owns }).map(
    ([currency, balance], index): [string, Holding] => {
      const avgCost = priceInTwd(currency, Date.now() - (index + 1) * 20 * DAY);
      return [currency, { currency, balance, locked: '0', avgCost }];
    },
  );
  return new Map(opened);
});

export function holdingOf(account: Account, currency: string): Holding {
  const none = { currency, balance: '0', locked: '0', avgCost: '0' };
  return holdingsOf(account).get(currency) ?? none;
}

/** Changes what an account holds; more than it has at its disposal can't leave it. */
export function move(
  account: Account,
  currency: string,
  change: { balance?: BigNumber.Value; locked?: BigNumber.Value },
) {
  const holding = holdingOf(account, currency);
  const balance = new Decimal(holding.balance).plus(change.balance ?? 0);
  const locked = new Decimal(holding.locked).plus(change.locked ?? 0);
  if (balance.isNegative() || locked.isNegative()) {
    throw new Refusal(7001, 'Balance Not Enough', '餘額不足');
  }
  holdingsOf(account).set(currency, {
    ...holding,
    balance: balance.toFixed(),
    locked: locked.toFixed(),
  });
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

export const balances: Area = {
  Me: {
    assets: (_: object, call) => [...holdingsOf(member(call)).values()],
    asset: ({ currency = 'BTC' }: { currency?: string }, call) => holdingOf(member(call), currency),
    fiatAsset: ({ currency }: { currency: string }, call) => holdingOf(member(call), currency),
    currenciesDepositSuspendedStatus: () =>
      LISTED_COINS.map((currency) => ({ currency, suspended: false })),
    // Nothing can be lent before there are yield products.
    lendingBalances: () => [],
  },
  set: {
    balances(account, amounts: Record<string, string>) {
      for (const [currency, balance] of Object.entries(amounts)) {
        holdingsOf(account).set(currency, {
          ...holdingOf(account, currency),
          balance: new Decimal(balance).toFixed(),
        });
      }
    },
  },
};
