import { Refusal, type Account } from '../brokerage.ts';
import { pricesOf } from '../market/prices.ts';
import { Decimal, precisionOf } from '../money.ts';
import type { OrderInput } from '../schema.types.d.ts';

/** How far the market may have moved since the member saw the price. */
const TOLERANCE = 0.01;

const NUMBER = /^\d+(\.\d+)?$/;

/** Ways to pay in TWD other than from the balance: the most that can be paid at once, and the fee. */
export const METHODS: Record<string, { limit: number; fee: number }> = {
  ATM: { limit: Infinity, fee: 0 },
  HILIFE: { limit: 20_000, fee: 20 },
  LINE_BANK: { limit: 100_000, fee: 0 },
};

/** Whether the member still has to go and pay. */
export const isPaidOutside = (paymentType: string) => ['ATM', 'HILIFE'].includes(paymentType);

export type Side = 'BUY' | 'SELL';

/** What changes hands: coins for money. */
export interface Deal {
  base: string;
  total: string;
}

export function demand(holds: boolean, code: number, en: string, zh: string) {
  if (!holds) throw new Refusal(code, en, zh);
}

const demandMatch = (holds: boolean) =>
  demand(holds, 7006, 'The amounts do not match.', '金額不符。');

function checkMember({ level, isActivated, banks }: Account, quote: string) {
  const needed = ['TWD', 'USD'].includes(quote) ? 2 : 1;
  const mayUseUsd = quote !== 'USD' || banks.includes('USD');
  demand(isActivated, 7002, 'Please confirm your email address first.', '請先完成信箱驗證。');
  demand(level >= needed, 7003, `This takes level ${needed}.`, `此功能需要 LV${needed}。`);
  demand(mayUseUsd, 7004, 'Please bind a USD bank account first.', '請先綁定美元銀行帳戶。');
}

/**
 * What the member typed stands, and the other amount follows from the price. Coins are rounded down for a buyer and up
 * for a seller, money the other way.
 */
function settle(side: Side, { baseAmount, quoteAmount, price, fixedAmount }: OrderInput): Deal {
  const { ROUND_DOWN, ROUND_UP } = Decimal;
  const isBuy = side === 'BUY';
  const total =
    fixedAmount === 'volume'
      ? new Decimal(baseAmount.value).times(price)
      : new Decimal(quoteAmount.value);
  const base = fixedAmount === 'volume' ? new Decimal(baseAmount.value) : total.div(price);
  // The client states the total before it is rounded.
  demandMatch(total.eq(quoteAmount.value));
  const deal = {
    base: base.dp(8, isBuy ? ROUND_DOWN : ROUND_UP).toFixed(),
    total: total.dp(precisionOf(quoteAmount.currency), isBuy ? ROUND_UP : ROUND_DOWN).toFixed(),
  };
  demandMatch(new Decimal(deal.base).eq(baseAmount.value));
  return deal;
}

function checkPayment(
  { banks }: Account,
  { paymentType, quoteAmount, debit }: OrderInput,
  total: string,
) {
  const part = new Decimal(total).minus(debit);
  demandMatch(isPaidOutside(paymentType) ? part.gte(0) : Number(debit) === 0);
  if (paymentType === 'TWD_BALANCE') return;
  const method = quoteAmount.currency === 'TWD' ? METHODS[paymentType] : undefined;
  const isOffered = method && (paymentType !== 'LINE_BANK' || banks.includes('LINE'));
  demand(Boolean(isOffered), 7005, 'You cannot pay this way.', '無法使用此付款方式。');
  demand(part.lte(method!.limit), 7007, 'Exceeded limit', '超過限額');
}

/** Checks an order against the member, the market and the payment. */
export function agree(account: Account, side: Side, input: OrderInput): Deal {
  const { baseAmount, quoteAmount, price, paymentType, debit } = input;
  demandMatch(
    [baseAmount.value, quoteAmount.value, price, debit].every((text) => NUMBER.test(text)),
  );
  checkMember(account, quoteAmount.currency);

  const { buy, sell } = pricesOf(baseAmount.currency, quoteAmount.currency);
  const asked = buy.find(({ type }) => type === paymentType) ?? buy[0]!;
  const change = new Decimal(price).div(side === 'BUY' ? asked.price : sell).minus(1);
  const isCurrent = change.abs().lte(TOLERANCE);
  demand(isCurrent, 7008, 'The price has changed. Please try again.', '價格已變動，請重新下單。');

  const deal = settle(side, input);
  if (side === 'BUY') checkPayment(account, input, deal.total);
  return deal;
}
