import { member } from '../auth/sessions.ts';
import type { Area } from '../brokerage.ts';
import { holdingOf, holdingsOf, priceInTwd, type Holding } from '../holdings.ts';
import { receive } from '../ledger.ts';
import { LISTED_COINS, worth } from '../market/prices.ts';
import { Decimal } from '../money.ts';
import type { AllCurrency } from '../schema.types.d.ts';
import { isSuspended, networksOf } from './networks.ts';

const SAVER = 'saver@example.com';

const inTwd = (currency: string, factor: number) =>
  new Decimal(priceInTwd(currency)).times(factor).dp(4).toFixed();

/** What a wallet shows beside plain amounts: a gain, a loss, a gift, something locked, and next to nothing. */
const SAVED = (): Record<string, Partial<Holding>> => ({
  BTC: { avgCost: inTwd('BTC', 0.62) },
  ETH: { avgCost: inTwd('ETH', 1.35), locked: '0.25' },
  QOX: { avgCost: '0' },
  ADA: { balance: '0', locked: '800' },
});

/** Of every coin as much as some hundred USD buy. */
const everything = Object.fromEntries(
  LISTED_COINS.map((coin, index) => [
    coin,
    new Decimal((100 + ((index * 577) % 900)) / worth(coin, 0)).sd(4).toFixed(),
  ]),
);

export const balances: Area = {
  accounts: [
    {
      email: SAVER,
      shows: 'Owns a gain, a loss, a gift, locked amounts, crumbs',
      name: '吳宗翰',
      banks: ['TWD', 'USD'],
      owns: {
        TWD: '48250',
        USD: '310.75',
        BTC: '0.215',
        ETH: '1.4',
        USDT: '920.5',
        QOX: '2500',
        ADA: '800',
        DOGE: '1.5',
      },
    },
    {
      email: 'everything@example.com',
      shows: 'Owns every coin',
      name: '吳欣怡',
      banks: ['TWD', 'USD'],
      owns: { TWD: '1250000', USD: '18000', ...everything },
    },
  ],
  open(account) {
    if (account.email !== SAVER) return;
    for (const [currency, change] of Object.entries(SAVED())) {
      holdingsOf(account).set(currency, { ...holdingOf(account, currency), ...change });
    }
  },
  Me: {
    assets(_, call) {
      const held = [...holdingsOf(member(call)).values()];
      return held.length > 0 ? held : null;
    },
    asset: ({ currency = 'BTC' }, call) => holdingOf(member(call), currency),
    fiatAsset: ({ currency }, call) => holdingsOf(member(call)).get(currency) ?? null,
    currenciesDepositSuspendedStatus: (_, { brokerage }) =>
      LISTED_COINS.map((currency) => ({
        currency,
        suspended: networksOf(currency).every(({ id }) => isSuspended(brokerage, id)),
      })),
  },
  set: {
    deposit: (account, { currency, value }: { currency: AllCurrency; value: string }) =>
      void receive(account, { type: 'EXTERNAL_RECEIVE', currency, value }),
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
    'Receive 10,000 TWD': { deposit: { currency: 'TWD', value: '10000' } },
    'Receive 0.01 BTC': { deposit: { currency: 'BTC', value: '0.01' } },
    'Own 100,000 TWD': { balances: { TWD: '100000' } },
    'Own no TWD': { balances: { TWD: '0' } },
  },
};
