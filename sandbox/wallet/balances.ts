import { member } from '../auth/sessions.ts';
import type { Area } from '../brokerage.ts';
import { holdingOf, holdingsOf } from '../holdings.ts';
import { LISTED_COINS } from '../market/prices.ts';
import { Decimal } from '../money.ts';

export const balances: Area = {
  Me: {
    assets: (_, call) => [...holdingsOf(member(call)).values()],
    asset: ({ currency = 'BTC' }, call) => holdingOf(member(call), currency),
    fiatAsset: ({ currency }, call) => holdingOf(member(call), currency),
    currenciesDepositSuspendedStatus: () =>
      LISTED_COINS.map((currency) => ({ currency, suspended: false })),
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
  buttons: {
    'Own 100,000 TWD': { balances: { TWD: '100000' } },
    'Own no TWD': { balances: { TWD: '0' } },
  },
};
