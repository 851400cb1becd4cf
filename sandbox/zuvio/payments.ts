/*
 * Lets agents make payment requests and members pay them with a code. A new request joins the
 * shared list as PENDING; sendZuvioPaymentOTP checks it and sends the code, zuvioPayment checks it
 * again together with the code, and settle moves the coins. Queries and mutations work on the same
 * Payment objects, which are changed in place, so a new state shows at once. Whether a request has
 * run out is settled when it is looked up.
 */
import { randomUUID } from 'node:crypto';
import { member } from '../auth/sessions.ts';
import { kept, Refusal, type Account, type Area, type Brokerage, type Call } from '../brokerage.ts';
import { checkCode, sendCode } from '../codes.ts';
import { acquire, holdingOf, notEnough, pay, priceInTwd } from '../holdings.ts';
import { Decimal } from '../money.ts';
import { pageOf } from '../pages.ts';
import type { CryptoCurrency } from '../schema.types.d.ts';
import { demand } from '../trade/deals.ts';
import { MERCHANTS, pastPayments } from './past.ts';

type State = 'PENDING' | 'CANCELLED' | 'CUSTOMER_PAID' | 'CUSTOMER_PAY_FAILED' | 'OVERDUE';

export interface Payment {
  id: string;
  /**
   * Only PENDING can be paid or run out; refreshed leaves the other states as they are.
   */
  state: State;
  title: string;
  currency: CryptoCurrency;
  /**
   * Decimal text in units of the currency, such as '12.5', so that no digits are lost to floating
   * point.
   */
  amount: string;
  /** The accounts on both sides, by their e-mail addresses. */
  payer?: string;
  agent?: string;
  /** Where a merchant wants its payers back: paths of the sandbox, or whole addresses. */
  confirmUrl?: string;
  cancelUrl?: string;
  createdAt: number;
  /**
   * For a request that ran out this is its expireAt, not the time when somebody noticed.
   */
  updatedAt: number;
  paidAt?: number;
  expireAt: number;
}

const MINUTE = 60_000;
const COLLECTED = ['BTC', 'ETH', 'QOX', 'USDC', 'USDT'];
const FEE = 0.01;
const REWARD = 0.005;

/**
 * Cuts down to 8 decimals, never up: 0.005 of 31.74603175 is 0.15873015875 and becomes 0.15873015.
 */
const part = ({ amount }: Payment, share: number) => new Decimal(amount).times(share).dp(8, 1);

/** All payment requests, newest first. */
const paymentsOf = kept<Brokerage, Payment[]>(() => [...MERCHANTS(), ...pastPayments()]);

/** Nobody has to look at a request for it to run out. */
function refreshed(payment: Payment) {
  // A request can still be paid in the very millisecond of expireAt, and counts as overdue after
  // it.
  if (payment.state === 'PENDING' && payment.expireAt < Date.now()) {
    Object.assign(payment, { state: 'OVERDUE', updatedAt: payment.expireAt });
  }
  return payment;
}

/**
 * Gives the stored object, not a copy: what settle and setForAll assign to it stays in the list.
 */
function paymentOf(brokerage: Brokerage, id: string) {
  const payment = paymentsOf(brokerage).find((each) => each.id === id);
  if (!payment) throw new Refusal(404, 'There is no such payment.', '查無此筆付款。');
  return refreshed(payment);
}

const listFor = (isTheirs: (payment: Payment, account: Account) => boolean) =>
  function list({ pageInput }: { pageInput?: { pageSize: string; after: string } }, call: Call) {
    const account = member(call);
    const theirs = paymentsOf(call.brokerage).filter((payment) => isTheirs(payment, account));
    // Refreshing after the filter is enough, since it turns only PENDING into OVERDUE and no
    // filter here asks for either.
    return pageOf(theirs.map(refreshed), pageInput);
  };

/**
 * Runs before the code is sent and again before the coins move, because the request may be paid or
 * run out, or the balance may shrink, in between.
 */
function checkPayment(account: Account, brokerage: Brokerage, id: string) {
  const payment = paymentOf(brokerage, id);
  demand(payment.state === 'PENDING', 7301, 'This request can’t be paid.', '此筆付款已失效。');
  demand(account.level >= 1, 7003, 'This takes level 1.', '此功能需要 LV1。');
  // Only the free balance counts, without what is locked. An amount equal to it passes.
  if (new Decimal(payment.amount).gt(holdingOf(account, payment.currency).balance)) {
    throw notEnough();
  }
  return payment;
}

/** Moves the coins: the payer gets a reward, and the agent what the fee leaves. */
function settle(account: Account, brokerage: Brokerage, payment: Payment) {
  const { currency, amount } = payment;
  // Without an earner nothing is credited, as with the merchants' requests, which name no agent.
  // The coins are booked along with their worth in TWD.
  const earn = (earner: Account | undefined, value: InstanceType<typeof Decimal>) =>
    earner && acquire(earner, currency, value, value.times(priceInTwd(currency)));
  // For 12.5 USDT the payer gives 12.5 and gets 0.0625 back, and an agent would get 12.375.
  pay(account, [currency, amount]);
  earn(account, part(payment, REWARD));
  earn(
    brokerage.accounts.find(({ email }) => email === payment.agent),
    part(payment, 1 - FEE),
  );
  const now = Date.now();
  const paid = { state: 'CUSTOMER_PAID', payer: account.email, paidAt: now, updatedAt: now };
  // From here checkPayment refuses the request, which keeps it from being paid twice.
  return Object.assign(payment, paid);
}

/** A merchant's address on the sandbox itself, whatever that is called from. */
const returnAddress = (address: string | undefined, { origin }: Call) =>
  address?.startsWith('/') ? origin + address : (address ?? null);

/**
 * Undefined for a missing or unknown address; the resolvers below turn that into an empty text or
 * null.
 */
const accountOf = ({ brokerage }: Call, address?: string) =>
  brokerage.accounts.find(({ email }) => email === address);

export const payments: Area = {
  Query: {
    zuvioPaymentTransaction: ({ id }, { brokerage }) => paymentOf(brokerage, id),
    zuvioPendingPaymentTransaction: ({ id }, { brokerage }) => paymentOf(brokerage, id),
    zuvioCustomerPaymentTransactions: listFor(({ payer }, { email }) => payer === email),
    zuvioAgentPaymentTransactions: listFor(({ agent }, { email }) => agent === email),
    zuvioCustomerRebatePaymentTransactions: listFor(
      ({ payer, state }, { email }) => payer === email && state === 'CUSTOMER_PAID',
    ),
  },

  Mutation: {
    zuvioCreateMerchantPaymentAmount({ paymentAmountInput: input }, call) {
      const account = member(call);
      // Callers may write 'usdt', but COLLECTED and the holdings know capitals only.
      const currency = input.currency.toUpperCase() as CryptoCurrency;
      const amount = new Decimal(input.amount);
      demand(account.isAgent, 7302, 'You can’t collect payments.', '您無法使用收款功能。');
      demand(COLLECTED.includes(currency), 7303, 'Choose another coin.', '請選擇其他幣種。');
      // Amounts have at most 8 decimals, as many as part keeps.
      const isAmount = amount.gt(0) && amount.dp()! <= 8;
      demand(isAmount, 7013, 'This is no amount.', '金額有誤。');
      const now = Date.now();
      // The amount is stored in plain notation, so '100.' becomes '100'. The duration counts
      // minutes: 5 sets expireAt 300,000 ms ahead.
      const payment: Payment = {
        id: randomUUID(),
        state: 'PENDING',
        title: input.description || '收款',
        currency,
        amount: amount.toFixed(),
        agent: account.email,
        createdAt: now,
        updatedAt: now,
        expireAt: now + input.duration * MINUTE,
      };
      // Goes in front, because the list has to stay newest first for the pages.
      paymentsOf(call.brokerage).unshift(payment);
      return payment;
    },

    sendZuvioPaymentOTP({ payInput: { id } }, call) {
      // No code is sent for a request that this member couldn't pay anyway.
      checkPayment(member(call), call.brokerage, id);
      return sendCode(call, member(call), 'scan-to-pay');
    },

    zuvioPayment({ payInput: { id }, otpInput }, call) {
      const account = member(call);
      const payment = checkPayment(account, call.brokerage, id);
      // The purpose has to be the one that the code was sent for. It is checked after the payment,
      // so a request that has run out is refused as such, whatever the code.
      checkCode(account, 'scan-to-pay', otpInput);
      return settle(account, call.brokerage, payment);
    },
  },

  ZuvioPaymentTransaction: {
    agentName: (_, call, { agent }: Payment) => accountOf(call, agent)?.name ?? '',
    customerMember: (_, call, { payer }: Payment) => accountOf(call, payer)?.name ?? null,
    // Worked out from the amount in any state, so a pending request already shows its fee.
    fee: (_, call, payment: Payment) => part(payment, FEE).toFixed(),
    feeCurrency: (_, call, { currency }: Payment) => currency,
    rebate: (_, call, payment: Payment) => part(payment, REWARD).toFixed(),
    rebateCurrency: (_, call, { currency }: Payment) => currency,
    paidAt: (_, call, { paidAt }: Payment) => paidAt ?? null,
    confirmUrl: (_, call, { confirmUrl }: Payment) => returnAddress(confirmUrl, call),
    cancelUrl: (_, call, { cancelUrl }: Payment) => returnAddress(cancelUrl, call),
  },

  set: {
    /** Pays a request as this account, without a code. */
    pay: (account, id: string, brokerage) =>
      settle(account, brokerage, checkPayment(account, brokerage, id)),
  },
  setForAll: {
    // Changes the state alone and moves no coins. A request set to PENDING after its expireAt
    // turns OVERDUE at the next look.
    payment: ({ id, state }: Pick<Payment, 'id' | 'state'>, brokerage) =>
      Object.assign(paymentOf(brokerage, id), { state, updatedAt: Date.now() }),
  },
};
