/*
 * Lets members buy a coin on a schedule, and carries those purchases out. No timer is at work
 * here: plansOf runs whatever is due when somebody asks for the plans, so even a query can buy,
 * and until then a plan stands still. run notes the outcome and sets the next time. Failures in a
 * row end in cancellation, while one success turns a failing plan back into a running one.
 */
import { randomUUID } from 'node:crypto';
import { member } from '../auth/sessions.ts';
import { kept, Refusal, type Account, type Area } from '../brokerage.ts';
import { priceInTwd } from '../holdings.ts';
import { limitsOf } from '../market/markets.ts';
import { DAY, LISTED_COINS } from '../market/prices.ts';
import { Decimal } from '../money.ts';
import { pageOf } from '../pages.ts';
import type { AllCurrency, CryptoCurrency } from '../schema.types.d.ts';
import { demand } from '../trade/deals.ts';
import { buyAtMarket } from '../trade/orders.ts';
import { pastOrders } from '../trade/past.ts';
import { isSaver } from './savers.ts';

/** So many runs in a row that fail end a plan. */
const MOST_FAILURES = 5;
const LOGS_SHOWN = 50;

/** Plans run at ten in the morning in Taiwan, which is so long after midnight in Greenwich. */
const OPENING = 2 * (DAY / 24);

const LEAST_IN_TWD = 100;

interface Plan {
  sn: string;
  /**
   * A failing plan still counts as active and goes on trying; a cancelled one never runs again.
   */
  state: 'running' | 'failing' | 'cancelled';
  frequencyType: string;
  frequencyValue: string;
  baseCurrency: CryptoCurrency;
  quoteCurrency: AllCurrency;
  /**
   * What one run buys: volume is in the base currency, funds in the quote currency, and null
   * stands for the one not given.
   */
  volume: string | null;
  funds: string | null;
  totalVolume: string;
  totalFunds: string;
  successAttempts: number;
  lastOrderTime: number | null;
  nextOrderTime: number;
  createdAt: number;
  updatedAt: number;
  /** Newest first. */
  runs: { success: boolean; createdAt: number }[];
}

const WEEKDAYS = ['sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday'];
/**
 * Stops at 28, the last day that every month has.
 */
const MONTH_DAYS = Array.from({ length: 28 }, (_, index) => String(index + 1));

/** The values that each rhythm may have. */
const VALUES: Record<string, string[]> = { daily: [''], weekly: WEEKDAYS, monthly: MONTH_DAYS };

/** The next opening that falls on a day of the plan. */
function nextRun({
  frequencyType,
  frequencyValue,
}: Pick<Plan, 'frequencyType' | 'frequencyValue'>) {
  // Comparing days in UTC works because ten in the morning in Taiwan is 02:00 on the same date in
  // UTC. The rhythm must have been checked against VALUES before: an unknown type has no function
  // here, and a value that fits no day would keep the loop below going for ever.
  const fits = {
    daily: () => true,
    weekly: (day: Date) => WEEKDAYS[day.getUTCDay()] === frequencyValue,
    monthly: (day: Date) => day.getUTCDate() === Number(frequencyValue),
  }[frequencyType]!;
  // Starts at today's opening and goes on by whole days until one is later than now, so a plan
  // that has just run isn't due again at once. On a Monday at 03:00 UTC, a Monday plan skips the
  // 02:00 just past and gets the one a week later.
  let time = Math.floor(Date.now() / DAY) * DAY + OPENING;
  while (time <= Date.now() || !fits(new Date(time))) time += DAY;
  return time;
}

/** Buys once, from the balance. A plan that can't is failing, and in the end it is over. */
function run(account: Account, plan: Plan) {
  const { baseCurrency, quoteCurrency, volume, funds, runs } = plan;
  const now = Date.now();
  try {
    const { baseAmount, quoteAmount } = buyAtMarket(account, baseCurrency, quoteCurrency, {
      volume: volume ?? undefined,
      funds: funds ?? undefined,
    });
    Object.assign(plan, {
      state: 'running',
      totalVolume: new Decimal(plan.totalVolume).plus(baseAmount.value).toFixed(),
      totalFunds: new Decimal(plan.totalFunds).plus(quoteAmount.value).toFixed(),
      successAttempts: plan.successAttempts + 1,
      lastOrderTime: now,
    });
    runs.unshift({ success: true, createdAt: now });
  } catch (error) {
    // Only a refusal counts as a failed run. Anything else is passed on and leaves the plan as it
    // was, with its old nextOrderTime.
    if (!(error instanceof Refusal)) throw error;
    runs.unshift({ success: false, createdAt: now });
    // The run just noted is the first of these. Fewer than five runs can't cancel a plan, nor can
    // five with a success among them.
    const latest = runs.slice(0, MOST_FAILURES);
    const isOver = latest.length === MOST_FAILURES && latest.every(({ success }) => !success);
    plan.state = isOver ? 'cancelled' : 'failing';
  }
  // Counts from now and not from the time that was missed, so three missed openings are made up
  // for by a single run.
  Object.assign(plan, { updatedAt: now, nextOrderTime: nextRun(plan) });
}

/** Newest first. */
const heldPlans = kept<Account, Plan[]>(() => []);

const isActive = ({ state }: Plan) => state !== 'cancelled';

/** The plans, once those have run whose time had come. */
function plansOf(account: Account) {
  const plans = heldPlans(account);
  for (const plan of plans) {
    if (isActive(plan) && plan.nextOrderTime <= Date.now()) run(account, plan);
  }
  return plans;
}

function planOf(account: Account, sn: string) {
  const plan = plansOf(account).find((each) => each.sn === sn);
  if (!plan) throw new Refusal(404, 'There is no such request.', '查無此定期定額。');
  return plan;
}

type NewPlan = Pick<Plan, 'frequencyType' | 'frequencyValue' | 'baseCurrency' | 'quoteCurrency'> &
  Partial<Plan>;

/**
 * What the caller gives overrides the defaults, which is how open can add a cancelled plan or one
 * with a past.
 */
function add(account: Account, plan: NewPlan) {
  const createdAt = Date.now();
  const added: Plan = {
    sn: randomUUID(),
    state: 'running',
    volume: null,
    funds: null,
    totalVolume: '0',
    totalFunds: '0',
    successAttempts: 0,
    lastOrderTime: null,
    nextOrderTime: nextRun(plan),
    createdAt,
    updatedAt: createdAt,
    runs: [],
    ...plan,
  };
  heldPlans(account).unshift(added);
  return added;
}

/** What a plan has bought already, out of the member's past orders. */
function savings(account: Account): Partial<Plan> {
  // At least one such order must exist, as the first and the last are read without a check. They
  // are taken to be newest first, which dates the plan one day before its oldest order.
  const orders = pastOrders(account).filter(({ source }) => source === 'RecurringRequest');
  const total = (amounts: string[]) => Decimal.sum(0, ...amounts).toFixed();
  return {
    totalVolume: total(orders.map(({ baseAmount }) => baseAmount.value)),
    totalFunds: total(orders.map(({ quoteAmount }) => quoteAmount.value)),
    successAttempts: orders.length,
    lastOrderTime: orders[0]!.createdAt,
    createdAt: orders.at(-1)!.createdAt - DAY,
    runs: orders.map(({ createdAt }) => ({ success: true, createdAt })),
  };
}

function readMarket(market: string) {
  // The base is matched as short as possible, so 'btcusdt' splits into btc and usdt. A text that
  // doesn't match leaves both parts empty, hence equal, and is refused below.
  const [, base = '', quote = ''] = /^(\w+?)(twd|usd|usdc|usdt)$/.exec(market) ?? [];
  const [baseCurrency, quoteCurrency] = [base.toUpperCase(), quote.toUpperCase()];
  const isOffered = LISTED_COINS.includes(baseCurrency) && baseCurrency !== quoteCurrency;
  demand(isOffered, 7101, 'There is no such market.', '查無此交易對。');
  return { baseCurrency, quoteCurrency } as Pick<Plan, 'baseCurrency' | 'quoteCurrency'>;
}

export const plans: Area = {
  open(account) {
    if (!isSaver(account)) return;
    const monthAgo = Date.now() - 30 * DAY;
    // Added first, so that it ends up behind the running plan in the list.
    add(account, {
      state: 'cancelled',
      frequencyType: 'monthly',
      frequencyValue: '22',
      baseCurrency: 'ETH',
      quoteCurrency: 'USDT',
      funds: '50',
      createdAt: monthAgo - 20 * DAY,
      updatedAt: monthAgo,
    });
    add(account, {
      frequencyType: 'weekly',
      frequencyValue: 'monday',
      baseCurrency: 'BTC',
      quoteCurrency: 'TWD',
      funds: '1000',
      ...savings(account),
    });
  },

  Query: {
    // Without a state all plans are given. 'active' takes in the failing ones, and any other state
    // means the cancelled ones.
    recurringRequests: ({ state, pageInput }, call) =>
      pageOf(
        plansOf(member(call)).filter((plan) => !state || (state === 'active') === isActive(plan)),
        pageInput,
      ),
    recurringRequest: ({ sn }, call) => planOf(member(call), sn),
    recurringRequestLogs: ({ sn }, call) => planOf(member(call), sn).runs.slice(0, LOGS_SHOWN),
    tradingLimits: ({ currency }) =>
      LISTED_COINS.filter((coin) => !currency || coin === currency).map((coin) => ({
        currency: coin,
        buy: limitsOf(coin),
        sell: limitsOf(coin),
      })),
  },

  Mutation: {
    createRecurringOrder({ market, frequencyType, frequencyValue = '', ...amounts }, call) {
      const account = member(call);
      const { baseCurrency, quoteCurrency } = readMarket(market);
      const needed = ['TWD', 'USD'].includes(quoteCurrency) ? 2 : 1;
      demand(
        account.level >= needed,
        7102,
        `This takes level ${needed}.`,
        `此功能需要 LV${needed}。`,
      );
      const isRhythm = VALUES[frequencyType]?.includes(frequencyValue) ?? false;
      demand(isRhythm, 7103, 'There is no such schedule.', '週期有誤。');
      const { funds, volume } = amounts;
      // Funds decide when both amounts are given; with neither, the worth is 0 and the order is
      // refused. The limit below comes to 98 TWD, which is 100 times 0.98.
      const worth = funds
        ? new Decimal(funds).times(priceInTwd(quoteCurrency))
        : new Decimal(volume ?? 0).times(priceInTwd(baseCurrency));
      // The price may have moved a little since the member saw it.
      demand(
        worth.gte(LEAST_IN_TWD * 0.98),
        7104,
        `An order takes at least ${LEAST_IN_TWD} TWD.`,
        `每次買入金額至少為 ${LEAST_IN_TWD} TWD。`,
      );
      return add(account, {
        baseCurrency,
        quoteCurrency,
        frequencyType,
        frequencyValue,
        ...amounts,
      });
    },
    terminateRecurringRequest({ sn }, call) {
      const plan = planOf(member(call), sn);
      demand(isActive(plan), 7105, 'This request has ended already.', '此定期定額已終止。');
      Object.assign(plan, { state: 'cancelled', updatedAt: Date.now() });
      return true;
    },
  },

  set: {
    runPlans(account, times: number) {
      for (let count = 0; count < times; count += 1) {
        // Asked for anew in each round, so a plan that one round cancels is left out of the rest.
        for (const plan of plansOf(account).filter(isActive)) run(account, plan);
      }
    },
  },
  buttons: {
    'Run plans': { runPlans: 1 },
    'Run plans 5 times': { runPlans: 5 },
  },
};
