import type { Account } from '../brokerage.ts';
import { DAY, pricesOf } from '../market/prices.ts';
import { Decimal } from '../money.ts';
import type { AllCurrency, CryptoCurrency } from '../schema.types.d.ts';
import type { Side } from './deals.ts';
import { createOrder, type Order } from './record.ts';

interface Row {
  days: number;
  type: Side;
  base: CryptoCurrency;
  quote?: AllCurrency;
  total: string;
  paymentType?: string;
  status?: string;
}

/** How long ago each order was placed, and what became of it; newest first. */
const PAST: Row[] = [
  { days: 3, type: 'BUY', base: 'ETH', total: '5000' },
  { days: 8, type: 'BUY', base: 'BTC', total: '20000', paymentType: 'ATM' },
  { days: 9, type: 'BUY', base: 'BTC', total: '20000', paymentType: 'ATM', status: 'OVERDUE' },
  { days: 15, type: 'SELL', base: 'SOL', total: '7300' },
  { days: 26, type: 'BUY', base: 'DOGE', total: '3000', paymentType: 'HILIFE' },
  { days: 27, type: 'BUY', base: 'ADA', total: '1000', paymentType: 'HILIFE', status: 'CANCELLED' },
  { days: 48, type: 'BUY', base: 'USDT', total: '30000', paymentType: 'LINE_BANK' },
  { days: 90, type: 'BUY', base: 'BTC', quote: 'USD', total: '1500' },
];

function createPastOrder({ days, type, base, quote = 'TWD', total, ...rest }: Row): Order {
  const { paymentType = 'TWD_BALANCE', status = 'FINAL' } = rest;
  const createdAt = Date.now() - days * DAY;
  const { buy, sell } = pricesOf(base, quote, createdAt);
  const asked = buy.find((each) => each.type === paymentType) ?? buy[0]!;
  const price = type === 'BUY' ? asked.price : sell;
  const volume = new Decimal(total).div(price).dp(8, Decimal.ROUND_DOWN).toFixed();
  const input = {
    baseAmount: { value: volume, currency: base },
    quoteAmount: { value: total, currency: quote },
    price,
    fixedAmount: 'funds',
    paymentType,
    debit: '0',
  };
  return { ...createOrder(type, input, { base: volume, total }, createdAt), status };
}

/** Whoever may trade and owns coins has bought before. */
export const pastOrders = ({ level, owns }: Account) =>
  level === 2 && owns.BTC ? PAST.map(createPastOrder) : [];
