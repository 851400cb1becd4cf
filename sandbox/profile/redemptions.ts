import { member } from '../auth/sessions.ts';
import { kept, Refusal, type Area, type Brokerage } from '../brokerage.ts';
import { priceInTwd } from '../holdings.ts';
import { receive } from '../ledger.ts';
import { DAY } from '../market/prices.ts';
import { Decimal } from '../money.ts';
import type { CryptoCurrency } from '../schema.types.d.ts';

interface Redemption {
  event: string;
  currency: CryptoCurrency;
  /** An amount of the coin, or as many coins as are worth so much TWD. */
  gift: { coins: string } | { twd: string };
  expiresAt: number;
  redeemedAt?: number;
}

const LATER = Date.now() + 365 * DAY;
const BEFORE = Date.now() - DAY;

const redemptionsOf = kept<Brokerage, Map<string, Redemption>>(
  () =>
    new Map<string, Redemption>([
      [
        'SPRING202600',
        { event: 'Spring', currency: 'BTC', gift: { coins: '0.0002' }, expiresAt: LATER },
      ],
      [
        'WELCOME100TWD',
        { event: 'Welcome', currency: 'USDT', gift: { twd: '100' }, expiresAt: LATER },
      ],
      [
        'USED20260101X',
        {
          event: 'New Year',
          currency: 'ETH',
          gift: { coins: '0.01' },
          expiresAt: LATER,
          redeemedAt: BEFORE,
        },
      ],
      [
        'LATE20251231X',
        { event: 'Winter', currency: 'ETH', gift: { coins: '0.01' }, expiresAt: BEFORE },
      ],
    ]),
);

/** A code that still brings something. */
function redemptionOf(brokerage: Brokerage, code: string) {
  const found = redemptionsOf(brokerage).get(code.toUpperCase());
  if (!found) throw new Refusal(6201, 'There is no such code.', '查無此兌換碼。');
  if (found.redeemedAt) {
    throw new Refusal(6202, 'This code has been redeemed.', '此兌換碼已使用。');
  }
  if (found.expiresAt < Date.now()) {
    throw new Refusal(6203, 'This code has expired.', '此兌換碼已過期。');
  }
  return found;
}

const coinsOf = ({ currency, gift }: Redemption) =>
  'coins' in gift ? gift.coins : new Decimal(gift.twd).div(priceInTwd(currency)).dp(8).toFixed();

export const redemptions: Area = {
  Query: {
    redemption({ code }, call) {
      member(call);
      const found = redemptionOf(call.brokerage, code);
      const { event, currency, gift, redeemedAt = null } = found;
      const amount = coinsOf(found);
      return {
        name: event,
        valueType: 'coins' in gift ? 'fix_coin_value_type' : 'fix_twd_value_type',
        currency,
        amount,
        amountTwd:
          'twd' in gift ? gift.twd : new Decimal(amount).times(priceInTwd(currency)).toFixed(0),
        redeemedAt,
      };
    },
  },
  Mutation: {
    redeem({ code }, call) {
      const account = member(call);
      const found = redemptionOf(call.brokerage, code);
      found.redeemedAt = Date.now();
      const { currency, event } = found;
      const entry = {
        type: 'REDEMPTION_REWARD',
        currency,
        value: coinsOf(found),
        note: event,
      } as const;
      return { transaction: receive(account, entry) };
    },
  },
  reads: {
    redemptions: (brokerage) => Object.fromEntries(redemptionsOf(brokerage)),
  },
};
