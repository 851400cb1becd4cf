import { randomInt, randomUUID } from 'node:crypto';
import { pricesOf } from '../market/prices.ts';
import { amount, Decimal } from '../money.ts';
import type { OrderInput } from '../schema.types.d.ts';
import { barcodesOf } from './barcodes.ts';
import { METHODS, type Deal, type Side } from './deals.ts';

/** How long an order's price holds for whoever pays outside of the app. */
const PRICE_TIME = 10 * 60_000;

export type Order = ReturnType<typeof createOrder>;

const depositAccount = () => ({
  bankCode: '998',
  bankName: '北極星商業銀行',
  bankBranchCode: '0017',
  bankBranchName: '敦南分行',
  bankAccountNumber: `9527${String(randomInt(1e10)).padStart(10, '0')}`,
  bankAccountName: 'Kestrova 信託專戶',
  swift: null,
});

/** An order of settled amounts, with what its member needs to pay it. */
export function createOrder(
  type: Side,
  input: OrderInput,
  { base, total }: Deal,
  createdAt = Date.now(),
) {
  const { baseAmount, quoteAmount, price, paymentType, debit } = input;
  const payable = new Decimal(total)
    .minus(debit)
    .plus(METHODS[paymentType]?.fee ?? 0)
    .toFixed();
  const paidBy = type === 'BUY' ? paymentType : undefined;
  return {
    id: randomUUID(),
    type,
    status: 'PENDING',
    price,
    baseAmount: amount(baseAmount.currency, base),
    quoteAmount: amount(quoteAmount.currency, total),
    paymentType,
    debit,
    source: null as string | null,
    txid: null as string | null,
    depositBankAccount: paidBy === 'ATM' ? depositAccount() : null,
    barcodeInfo: paidBy === 'HILIFE' ? barcodesOf(payable, createdAt + PRICE_TIME) : null,
    createdAt,
    updatedAt: createdAt,
  };
}

/** The order that an account opens with. It never runs out, so that it can be looked at at any time. */
export function openingOrder() {
  const total = '10000';
  const price = pricesOf('BTC', 'TWD').buy.find(({ type }) => type === 'ATM')!.price;
  const base = new Decimal(total).div(price).dp(8, Decimal.ROUND_DOWN).toFixed();
  const input: OrderInput = {
    baseAmount: { value: base, currency: 'BTC' },
    quoteAmount: { value: total, currency: 'TWD' },
    price,
    fixedAmount: 'funds',
    paymentType: 'ATM',
    debit: '0',
  };
  return createOrder('BUY', input, { base, total });
}
