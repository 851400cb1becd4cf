import { randomUUID } from 'node:crypto';
import type { Area } from '../brokerage.ts';
import { stakesOf } from '../earning/staking.ts';
import { DAY } from '../market/prices.ts';

const STATES = 'submitting submitted staked suspect rejected unstaking unstaked expired'.split(' ');

const EMAIL = 'stakes@example.com';

/** How many stakes there are in every state. */
const ROUNDS = 3;

export const stakes: Area = {
  accounts: [{ email: EMAIL, shows: 'Has stakes in every state', name: '吳承恩' }],
  open(account) {
    if (account.email !== EMAIL) return;
    const states = Array.from({ length: ROUNDS }, () => STATES).flat();
    const past = states.map((state, index) => {
      const createdAt = Date.now() - (index + 1) * 6 * DAY;
      return {
        id: randomUUID(),
        amount: String(100 + 25 * index),
        createdAt,
        endedAt: Date.now(),
        state,
      };
    });
    stakesOf(account).push(...past);
  },
};
