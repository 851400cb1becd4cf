/*
 * Keeps the members' subscriptions to lending products and decides what may be subscribed and what
 * comes back. check refuses an amount that breaks a product's rules and subscribe records one;
 * neither touches the balance, which is left to the caller. settle looks for finished products and
 * pays their holders through payOut, which may record a new subscription in the product that
 * follows. A subscription counts towards limits only while its state is 'subscribed'.
 */
import { randomUUID } from 'node:crypto';
import { kept, type Account, type Brokerage } from '../brokerage.ts';
import { receive } from '../ledger.ts';
import { Decimal } from '../money.ts';
import { demand } from '../trade/deals.ts';
import { gainOf, productsOf, stageOf, type Product } from './products.ts';
import { stakedBy } from './staking.ts';

const NUMBER = /^\d+(\.\d+)?$/;

export interface Subscription {
  id: string;
  productId: string;
  state: 'subscribed' | 'settled';
  amount: string;
  subscribeNext: boolean;
  lentAt: number;
}

/** Newest first. */
export const subscriptionsOf = kept<Account, Subscription[]>(() => []);

type NewSubscription = Omit<Subscription, 'id' | 'state'> & Pick<Partial<Subscription>, 'state'>;

export function subscribe(account: Account, subscription: NewSubscription) {
  const added = { id: randomUUID(), state: 'subscribed' as const, ...subscription };
  subscriptionsOf(account).unshift(added);
  return added;
}

/**
 * The leading 0 makes an empty list add up to '0'.
 */
export const sum = (amounts: string[]) => Decimal.sum(0, ...amounts).toFixed();

export const heldIn = (account: Account, productId: string) =>
  subscriptionsOf(account).filter(
    (each) => each.productId === productId && each.state === 'subscribed',
  );

export const subscribedTo = (account: Account, productId: string) =>
  sum(heldIn(account, productId).map(({ amount }) => amount));

/**
 * What counts against the cap: the product's own figure for others, plus what the accounts still
 * hold in it.
 */
export const totalOf = ({ accounts }: Brokerage, { id, others }: Product) =>
  sum([others, ...accounts.map((account) => subscribedTo(account, id))]);

/** Pays an amount with its gain, or the gain alone when the amount goes into the product that follows. */
function payOut(account: Account, product: Product, subscription: Subscription) {
  const { amount, subscribeNext } = subscription;
  const gain = gainOf(product, amount);
  const { currency, next } = product;
  subscription.state = 'settled';
  const isRenewed = subscribeNext && next !== undefined;
  if (isRenewed) {
    subscribe(account, { productId: next, amount, subscribeNext, lentAt: Date.now() });
  }
  // With 0.1 lent and a gain of 0.00028767, this is 0.10028767, or just 0.00028767 when the 0.1 is
  // renewed.
  const value = isRenewed ? gain : sum([amount, gain]);
  receive(account, { type: 'LENDING_REFUND', currency, value });
}

/** Pays out what has matured since somebody last looked. */
export function settle(brokerage: Brokerage) {
  const matured = productsOf(brokerage).filter(
    (product) => !product.isPaidOut && stageOf(product) === 'finished',
  );
  for (const product of matured) {
    // Checked above, so that a product pays out once however often somebody looks.
    product.isPaidOut = true;
    for (const account of brokerage.accounts) {
      // heldIn gives a new array, so renewals that go to the front of the member's list don't
      // disturb this loop.
      for (const held of heldIn(account, product.id)) payOut(account, product, held);
    }
  }
}

/** Refuses an amount that a product doesn't take from this member. */
export function check(brokerage: Brokerage, account: Account, product: Product, amount: string) {
  const { id, currency, unit, most, cap, stake = '0' } = product;
  const value = new Decimal(amount);
  // What is taken already counts as well: with a limit of 1 and 0.4 taken, 0.6 fits and 0.601
  // doesn't.
  const fits = (left: string, taken: string) => value.plus(taken).lte(left);
  demand(account.level >= 1, 9001, 'This takes level 1.', '此功能需要 LV1。');
  demand(
    stageOf(product) === 'fundraising',
    9002,
    'This product takes no subscriptions now.',
    '此產品目前未開放申購。',
  );
  // With a unit of 0.001, an amount of 0.0015 leaves a remainder of 0.0005 and is refused. The
  // pattern turns away forms such as '5.'.
  demand(
    NUMBER.test(amount) && value.gte(unit) && value.mod(unit).isZero(),
    9003,
    `An amount is a multiple of ${unit} ${currency}.`,
    `申購數量須為 ${unit} ${currency} 的倍數。`,
  );
  demand(
    fits(most, subscribedTo(account, id)),
    9004,
    `One member can subscribe ${most} ${currency} in all.`,
    `每人申購上限為 ${most} ${currency}。`,
  );
  demand(
    fits(cap, totalOf(brokerage, product)),
    9005,
    'Less than that is left of this product.',
    '此產品剩餘額度不足。',
  );
  demand(
    new Decimal(stakedBy(account)).gte(stake),
    9006,
    `This product takes ${stake} staked QOX.`,
    `此產品須鎖倉 ${stake} QOX。`,
  );
}
