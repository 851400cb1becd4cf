import { randomUUID } from 'node:crypto';
import { member } from '../auth/sessions.ts';
import { kept, type Account, type Area } from '../brokerage.ts';
import { checkCode, sendCode } from '../codes.ts';
import { holdingOf, move, notEnough, pay } from '../holdings.ts';
import { DAY } from '../market/prices.ts';
import { Decimal } from '../money.ts';
import { pageOf } from '../pages.ts';
import { demand } from '../trade/deals.ts';
import { isSaver } from './savers.ts';

const LEAST = 100;

/** How long a stake takes to be put in place, and to be released. */
const MOVING = 5000;

/** What a staked coin counts for, and what every coin earns a year. */
const POWER = 5;
const PLATFORM_APR = '0.0525';

interface Stake {
  id: string;
  amount: string;
  createdAt: number;
  endedAt?: number;
  /** One that doesn't come about by itself. */
  state?: string;
}

/** Newest first. */
export const stakesOf = kept<Account, Stake[]>(() => []);

const openStakes = (account: Account) =>
  stakesOf(account).filter(({ endedAt }) => endedAt === undefined);

export const stakedBy = (account: Account) =>
  Decimal.sum(0, ...openStakes(account).map(({ amount }) => amount)).toFixed();

function stateOf({ createdAt, endedAt, state }: Stake) {
  if (state) return state;
  const isMoving = Date.now() - (endedAt ?? createdAt) < MOVING;
  if (endedAt === undefined) return isMoving ? 'submitting' : 'staked';
  return isMoving ? 'unstaking' : 'unstaked';
}

function show(stake: Stake) {
  const { id, amount, createdAt, endedAt = Date.now() } = stake;
  const agedDays = Math.floor((endedAt - createdAt) / DAY);
  const agingBoost = new Decimal(agedDays).times(0.0015).toFixed();
  return { id, amount, createdAt, state: stateOf(stake), agedDays, agingBoost };
}

function check(account: Account, amount: string) {
  demand(account.level >= 1, 9101, 'This takes level 1.', '此功能需要 LV1。');
  demand(
    Number(amount) >= LEAST,
    9102,
    `A stake takes at least ${LEAST} QOX.`,
    `鎖倉數量至少為 ${LEAST} QOX。`,
  );
  if (new Decimal(amount).gt(holdingOf(account, 'QOX').balance)) throw notEnough();
}

const checkStaked = (account: Account) =>
  demand(openStakes(account).length > 0, 9103, 'You have staked nothing.', '您尚未鎖倉。');

function add(account: Account, amount: string, createdAt = Date.now()) {
  const stake: Stake = { id: randomUUID(), amount, createdAt };
  stakesOf(account).unshift(stake);
  return stake;
}

export const staking: Area = {
  open(account) {
    if (!isSaver(account)) return;
    add(account, '500', Date.now() - 320 * DAY).endedAt = Date.now() - 200 * DAY;
    add(account, '1200', Date.now() - 75 * DAY);
  },

  Query: {
    allStakes: ({ pageInput }, call) => pageOf(stakesOf(member(call)), pageInput).map(show),
    stakeAmount: (_, call) => stakedBy(member(call)),
    memberMetrics(_, call) {
      const account = member(call);
      const staked = new Decimal(stakedBy(account));
      const held = staked.plus(holdingOf(account, 'QOX').balance);
      const earning = held.plus(staked.times(POWER - 1)).times(PLATFORM_APR);
      return {
        platformApr: PLATFORM_APR,
        memberApr: held.isZero() ? '0' : earning.div(held).dp(6).toFixed(),
        stakedAmount: staked.toFixed(),
        latestHoldingReward: earning.div(365).dp(8, Decimal.ROUND_DOWN).toFixed(),
      };
    },
  },

  Mutation: {
    sendStakeOTP({ stakeInput: { amount } }, call) {
      check(member(call), amount);
      return sendCode(call, member(call), 'stake');
    },
    stake({ stakeInput: { amount }, otpInput }, call) {
      const account = member(call);
      check(account, amount);
      checkCode(account, 'stake', otpInput);
      pay(account, ['QOX', amount]);
      return show(add(account, amount));
    },
    sendUnstakeOTP(_, call) {
      checkStaked(member(call));
      return sendCode(call, member(call), 'unstake');
    },
    unstake({ otpInput }, call) {
      const account = member(call);
      checkStaked(account);
      checkCode(account, 'unstake', otpInput);
      move(account, 'QOX', { balance: stakedBy(account) });
      for (const stake of openStakes(account)) stake.endedAt = Date.now();
      return true;
    },
  },
};
