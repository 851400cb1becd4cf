import { member } from '../auth/sessions.ts';
import { Refusal, type Account, type Area, type Brokerage, type Call } from '../brokerage.ts';
import { record, spend } from '../ledger.ts';
import { DAY } from '../market/prices.ts';
import { pageOf } from '../pages.ts';
import { demand } from '../trade/deals.ts';
import {
  check,
  heldIn,
  settle,
  subscribe,
  subscribedTo,
  subscriptionsOf,
  sum,
  totalOf,
  type Subscription,
} from './lent.ts';
import {
  describe,
  gainOf,
  moveTo,
  productAt,
  productsOf,
  stageOf,
  timesOf,
  type Product,
} from './products.ts';
import { isSaver } from './savers.ts';
import type { Stage, Tag } from './terms.ts';

/** Who asks, once everything that was due has been paid. */
function holder(call: Call) {
  settle(call.brokerage);
  return member(call);
}

function showProduct(brokerage: Brokerage, product: Product) {
  const { unit, most, cap, tag, pageId } = product;
  const stage = stageOf(product);
  const { published, fundraising, preparing } = timesOf(product);
  return {
    ...describe(product),
    status: stage === 'locked' ? 'running' : stage,
    pageId: pageId ?? null,
    pageUrl: null,
    tag: tag ?? null,
    minTotalFunding: unit,
    maxTotalFunding: cap,
    totalFunding: totalOf(brokerage, product),
    maxFunding: most,
    minFundingUnit: unit,
    publishedAt: published,
    fundRaisingStartFrom: fundraising,
    fundRaisingEndAt: preparing,
  };
}

function showSubscription(brokerage: Brokerage, { productId, ...subscription }: Subscription) {
  const product = productAt(brokerage, productId);
  return {
    ...subscription,
    interestAmount: gainOf(product, subscription.amount),
    lendingProduct: showProduct(brokerage, product),
  };
}

function showNext(brokerage: Brokerage, { next }: Product) {
  if (!next) return { hasNext: false };
  const { id, interestRate, minInterestRate, maxInterestRate } = describe(
    productAt(brokerage, next),
  );
  return { hasNext: true, id, interestRate, minInterestRate, maxInterestRate };
}

function findSubscription(account: Account, id: string) {
  const subscription = subscriptionsOf(account).find((each) => each.id === id);
  if (!subscription) throw new Refusal(404, 'There is no such subscription.', '查無此申購。');
  return subscription;
}

/** What a saver has subscribed, and how many days ago. */
const PAST = [
  { productId: 'BTC30-0110', amount: '0.02', days: 40, state: 'settled' },
  { productId: 'ETH30-0107', amount: '1.5', days: 36, subscribeNext: true },
  { productId: 'ORB-USDT-21', amount: '400', days: 33, subscribeNext: true },
  { productId: 'BTC30-0111', amount: '0.05', days: 23 },
  { productId: 'BTC30-0111', amount: '0.012', days: 21 },
] as const;

export const subscriptions: Area = {
  open(account, brokerage) {
    if (!isSaver(account)) return;
    for (const { days, ...past } of PAST) {
      const { currency } = productAt(brokerage, past.productId);
      const lentAt = Date.now() - days * DAY;
      subscribe(account, { subscribeNext: false, ...past, lentAt });
      record(account, { type: 'LENDING', currency, value: past.amount, createdAt: lentAt });
    }
  },

  Query: {
    lendings: ({ currency, kind }, { brokerage }) =>
      productsOf(brokerage)
        .filter((product) => !kind || product.type === kind)
        .filter((product) => !currency || product.currency === currency)
        .map((product) => showProduct(brokerage, product)),
    lending: ({ id }, { brokerage }) => showProduct(brokerage, productAt(brokerage, id)),
    lendingByPageId({ pageId }, { brokerage }) {
      const offered = productsOf(brokerage).filter((product) => product.pageId === pageId);
      const open = offered.find((product) => stageOf(product) === 'fundraising') ?? offered[0];
      return open ? showProduct(brokerage, open) : null;
    },
    lendableCurrencies: (_, { brokerage }) => [
      ...new Set(productsOf(brokerage).map(({ currency }) => currency)),
    ],

    lendingFunding: ({ id }, call) => subscribedTo(holder(call), id),
    lendingSubscriptions: ({ state, pageInput }, call) =>
      pageOf(
        subscriptionsOf(holder(call)).filter((each) => !state || each.state === state),
        pageInput,
      ).map((subscription) => showSubscription(call.brokerage, subscription)),
    lendingSubscription: ({ id }, call) =>
      showSubscription(call.brokerage, findSubscription(holder(call), id)),
    lendingSubscriptionsByProduct({ kind, pageInput }, call) {
      const account = holder(call);
      const { brokerage } = call;
      const held = productsOf(brokerage)
        .filter(({ type, id }) => (!kind || type === kind) && heldIn(account, id).length > 0)
        .filter((product) => ['running', 'locked'].includes(stageOf(product)));
      return pageOf(held, pageInput).map((product) => ({
        ...describe(product),
        renewLockingStartAt: timesOf(product).locked,
        lendingSubscriptions: heldIn(account, product.id)
          .map((subscription) => showSubscription(brokerage, subscription))
          .reverse(),
        nextLendingProduct: showNext(brokerage, product),
      }));
    },
  },

  Mutation: {
    subscribeLending({ subscribeLendingInput: input }, call) {
      const account = holder(call);
      const { id, amount = '', subscribeNext } = input;
      const product = productAt(call.brokerage, id);
      check(call.brokerage, account, product, amount);
      spend(account, { type: 'LENDING', currency: product.currency, value: amount });
      const lentAt = Date.now();
      const added = subscribe(account, { productId: id, amount, subscribeNext, lentAt });
      return showSubscription(call.brokerage, added);
    },
    updateSubscribeLending({ subscribeLendingInput: { id, subscribeNext } }, call) {
      const subscription = findSubscription(holder(call), id);
      const product = productAt(call.brokerage, subscription.productId);
      demand(
        !['locked', 'finished'].includes(stageOf(product)),
        9007,
        'The choice to renew can no longer be changed.',
        '續約選擇已鎖定，無法變更。',
      );
      subscription.subscribeNext = subscribeNext;
      return showSubscription(call.brokerage, subscription);
    },
  },

  Me: {
    lendingBalances(_, call) {
      const account = holder(call);
      const totals = new Map<string, { balance: string; gain: string }>();
      for (const { productId, state, amount } of subscriptionsOf(account)) {
        if (state !== 'subscribed') continue;
        const product = productAt(call.brokerage, productId);
        const { balance = '0', gain = '0' } = totals.get(product.currency) ?? {};
        totals.set(product.currency, {
          balance: sum([balance, amount]),
          gain: sum([gain, gainOf(product, amount)]),
        });
      }
      return [...totals].map(([currency, total]) => ({ currency, ...total, fiatCurrency: 'TWD' }));
    },
  },

  LendingProductTag: {
    text: (_, { language }, { text }: Tag) => text[language],
  },

  setForAll: {
    product({ id, stage }: { id: string; stage: Stage }, brokerage) {
      moveTo(brokerage, id, stage);
      settle(brokerage);
    },
  },
  buttons: {
    'Start BTC30-0112': { product: { id: 'BTC30-0112', stage: 'running' } },
    'Lock renewals of BTC30-0111': { product: { id: 'BTC30-0111', stage: 'locked' } },
    'Pay out BTC30-0111': { product: { id: 'BTC30-0111', stage: 'finished' } },
  },
};
