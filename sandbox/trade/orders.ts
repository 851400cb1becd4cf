import { randomInt } from 'node:crypto';
import { member } from '../auth/sessions.ts';
import { kept, Refusal, type Account, type Area, type Brokerage } from '../brokerage.ts';
import { acquire, move, priceInTwd } from '../holdings.ts';
import { limitsOf } from '../market/markets.ts';
import { DAY, pricesOf } from '../market/prices.ts';
import { Decimal } from '../money.ts';
import { pageOf } from '../pages.ts';
import type { AllCurrency, CryptoCurrency, OrderInput } from '../schema.types.d.ts';
import { agree, demand, isPaidOutside } from './deals.ts';
import { pastOrders } from './past.ts';
import { createOrder, openingOrder, type Order } from './record.ts';

/** What every LINE Bank account holds, in TWD. */
const LINE_BANK_FUNDS = 50_000;

const PAID = ['SENT', 'FINAL', 'CHECKED', 'SETTLED'];
const ENDED = ['CANCELLED', 'FAILURE', 'BLOCKED', 'FRAUD', 'OVERDUE'];

/** Newest first. */
const ordersOf = kept((account: Account): Order[] => [
  ...(account.owes ? [openingOrder()] : []),
  ...pastOrders(account),
]);

export const pendingOrder = (account: Account) =>
  ordersOf(account).find(({ type, status }) => type === 'BUY' && status === 'PENDING');

/** When the member last placed an order against each fiat. */
function lastTrades(account: Account) {
  const last = (fiat: string) =>
    ordersOf(account).find(({ quoteAmount }) => quoteAmount.currency === fiat)?.createdAt ?? null;
  return { usd: last('USD'), twd: last('TWD') };
}

/** What holds for an order that the member places. Those of a recurring plan may be smaller. */
function checkMarket(account: Account, { baseAmount, quoteAmount }: OrderInput) {
  const { usd, twd } = lastTrades(account);
  const quote: string = quoteAmount.currency;
  const inOtherFiat = { TWD: usd, USD: twd }[quote] ?? 0;
  demand(
    inOtherFiat < Date.now() - DAY,
    7010,
    'This market is suspended for 24 hours after an order in the other fiat currency.',
    '於另一法幣市場下單後 24 小時內，無法在此市場交易。',
  );
  const { min, max } = limitsOf(baseAmount.currency);
  const volume = new Decimal(baseAmount.value);
  demand(
    volume.gte(min) && volume.lte(max),
    7009,
    `An order takes ${min} to ${max}.`,
    `單筆數量須介於 ${min} 與 ${max} 之間。`,
  );
}

/** Credits what was bought. */
function deliver(account: Account, { baseAmount, quoteAmount }: Order) {
  const cost = new Decimal(quoteAmount.value).times(priceInTwd(quoteAmount.currency));
  acquire(account, baseAmount.currency, baseAmount.value, cost);
}

/** Ends the wait for a payment, one way or the other. */
function conclude(account: Account, status: string, { tellOrder }: Brokerage) {
  const order = pendingOrder(account);
  if (!order) throw new Refusal(404, 'No order awaits its payment.', '沒有待付款的訂單。');
  const isPaid = PAID.includes(status);
  if (!isPaid && !ENDED.includes(status)) throw new Refusal(400, `Unknown status ${status}`);
  const { debit } = order;
  move(account, 'TWD', { locked: new Decimal(0).minus(debit), balance: isPaid ? 0 : debit });
  if (isPaid) deliver(account, order);
  Object.assign(order, { status, updatedAt: Date.now() });
  tellOrder(account, order);
}

/** An order that is paid within the app is final, or fails, at once. */
function payNow(account: Account, order: Order) {
  const { paymentType, quoteAmount } = order;
  if (paymentType !== 'LINE_BANK') {
    move(account, quoteAmount.currency, { balance: `-${quoteAmount.value}` });
  } else if (new Decimal(quoteAmount.value).gt(LINE_BANK_FUNDS)) {
    order.status = 'FAILURE';
    return REFUSED;
  } else {
    order.txid = String(randomInt(1e12));
  }
  deliver(account, order);
  order.status = 'FINAL';
  return PAID_NOW;
}

const PAID_NOW = { code: 'SUCCESS', text: { en: '', 'zh-TW': '' } };
const REFUSED = {
  code: 'INSUFFICIENT_FUNDS',
  text: {
    en: 'Your LINE Bank account does not hold enough money.',
    'zh-TW': '您的 LINE Bank 帳戶餘額不足。',
  },
};

function awaitPayment(account: Account, order: Order, brokerage: Brokerage) {
  const { debit } = order;
  move(account, 'TWD', { balance: new Decimal(0).minus(debit), locked: debit });
  const timer = setTimeout(() => {
    if (order.status === 'PENDING') conclude(account, 'OVERDUE', brokerage);
  }, DAY);
  timer.unref();
}

/** Buys from the balance at the price of the moment, as a recurring plan does, for fixed funds or a fixed volume. */
export function buyAtMarket(
  account: Account,
  base: CryptoCurrency,
  quote: AllCurrency,
  { funds, volume }: { funds?: string; volume?: string },
) {
  const { price } = pricesOf(base, quote).buy[0]!;
  const total = funds ?? new Decimal(volume!).times(price).toFixed();
  const input = {
    baseAmount: {
      value: volume ?? new Decimal(total).div(price).dp(8, Decimal.ROUND_DOWN).toFixed(),
      currency: base,
    },
    quoteAmount: { value: total, currency: quote },
    price,
    fixedAmount: funds ? 'funds' : 'volume',
    paymentType: 'TWD_BALANCE',
    debit: '0',
  };
  const order = createOrder('BUY', input, agree(account, 'BUY', input));
  payNow(account, order);
  order.source = 'RecurringRequest';
  ordersOf(account).unshift(order);
  return order;
}

export const orders: Area = {
  Query: {
    lastTradeTime: (_, call) => lastTrades(member(call)),
  },
  Mutation: {
    buy({ order: input }, call) {
      const account = member(call);
      demand(
        !pendingOrder(account),
        7011,
        'Only one order is permitted at a time. Complete its payment or cancel it first.',
        '一次僅能有一筆待付款的訂單，請先完成付款或取消該訂單。',
      );
      checkMarket(account, input);
      const order = createOrder('BUY', input, agree(account, 'BUY', input));
      if (isPaidOutside(order.paymentType)) {
        awaitPayment(account, order, call.brokerage);
        ordersOf(account).unshift(order);
        call.brokerage.tellOrder(account, order);
        return { id: order.id, paymentResult: null };
      }
      const { code, text } = payNow(account, order);
      ordersOf(account).unshift(order);
      const paymentResult = { responseCode: code, responseMessage: text[call.language] };
      return { id: order.id, paymentResult };
    },

    sell({ order: input }, call) {
      const account = member(call);
      checkMarket(account, input);
      const order = createOrder('SELL', input, agree(account, 'SELL', input));
      const { baseAmount, quoteAmount, paymentType } = order;
      move(account, baseAmount.currency, { balance: `-${baseAmount.value}` });
      // A payout to a bank takes days, and the order stays pending meanwhile.
      if (paymentType === 'TWD_BALANCE') {
        const worth = new Decimal(quoteAmount.value).times(priceInTwd(quoteAmount.currency));
        acquire(account, quoteAmount.currency, quoteAmount.value, worth);
        order.status = 'FINAL';
      }
      ordersOf(account).unshift(order);
      return { id: order.id };
    },

    cancelOrder({ orderId }, call) {
      const account = member(call);
      const isPending = pendingOrder(account)?.id === orderId;
      demand(isPending, 7012, 'This order can no longer be cancelled.', '此訂單已無法取消。');
      conclude(account, 'CANCELLED', call.brokerage);
      return true;
    },
  },
  Me: {
    orders: ({ pageInput }, call) => pageOf(ordersOf(member(call)), pageInput),
    order({ id }, call) {
      const order = ordersOf(member(call)).find((each) => each.id === id);
      if (!order) throw new Refusal(404, 'There is no such order.', '查無此訂單。');
      return order;
    },
    pendingBuyOrder: (_, call) => pendingOrder(member(call)) ?? null,
  },
  set: {
    order: conclude,
  },
  buttons: {
    'Pay order': { order: 'FINAL' },
    'Let order run out': { order: 'OVERDUE' },
  },
};
