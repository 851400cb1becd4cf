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
  debit?: string;
  status?: string;
  txid?: string;
  source?: string;
}

const WEEKS = 30;

/** A plan that buys a little every week. */
const SAVINGS: Row[] = Array.from({ length: WEEKS }, (_, week) => ({
  days: 4 + 7 * week,
  type: 'BUY',
  base: 'BTC',
  total: '1000',
  source: 'RecurringRequest',
}));

/** How long ago each order was placed, and what became of it. */
const PAST: Row[] = [
  { days: 2, type: 'SELL', base: 'ETH', total: '42000', paymentType: 'ATM', status: 'PENDING' },
  { days: 3, type: 'BUY', base: 'ETH', total: '5000' },
  { days: 5, type: 'SELL', base: 'BTC', total: '18500', paymentType: 'ATM' },
  { days: 8, type: 'BUY', base: 'BTC', total: '20000', paymentType: 'ATM', debit: '3000' },
  { days: 9, type: 'BUY', base: 'BTC', total: '20000', paymentType: 'ATM', status: 'OVERDUE' },
  { days: 10, type: 'SELL', base: 'BTC', total: '9800', paymentType: 'ATM', status: 'BLOCKED' },
  { days: 15, type: 'SELL', base: 'SOL', total: '7300' },
  { days: 19, type: 'BUY', base: 'LINK', total: '1000', paymentType: 'SEVEN_ELEVEN' },
  { days: 26, type: 'BUY', base: 'DOGE', total: '3000', paymentType: 'HILIFE' },
  { days: 27, type: 'BUY', base: 'ADA', total: '1000', paymentType: 'HILIFE', status: 'CANCELLED' },
  {
    days: 36,
    type: 'BUY',
    base: 'ETH',
    total: '2500',
    paymentType: 'LINE_BANK',
    status: 'FAILURE',
  },
  {
    days: 48,
    type: 'BUY',
    base: 'USDT',
    total: '30000',
    paymentType: 'LINE_BANK',
    txid: '402118907365',
  },
  { days: 55, type: 'BUY', base: 'SOL', total: '6000', paymentType: 'HILIFE', status: 'SENT' },
  { days: 71, type: 'BUY', base: 'QOX', total: '4000', status: 'CHECKED' },
  { days: 90, type: 'BUY', base: 'BTC', quote: 'USD', total: '1500.5', paymentType: 'USD_BALANCE' },
  { days: 93, type: 'SELL', base: 'ETH', quote: 'USDT', total: '812.40123456' },
  { days: 120, type: 'BUY', base: 'BTC', total: '15000', paymentType: 'ATM', status: 'SETTLED' },
  { days: 164, type: 'BUY', base: 'BTC', total: '50000', paymentType: 'ATM', status: 'FRAUD' },
];

const NEWEST_FIRST = [...PAST, ...SAVINGS].sort((one, other) => one.days - other.days);

function createPastOrder({ days, type, base, quote = 'TWD', total, ...rest }: Row): Order {
  const { paymentType = 'TWD_BALANCE', status = 'FINAL', debit = '0' } = rest;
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
    debit,
  };
  const order = createOrder(type, input, { base: volume, total }, createdAt);
  return { ...order, status, txid: rest.txid ?? null, source: rest.source ?? null };
}

/** Whoever may trade and owns coins has bought before. */
export const pastOrders = ({ level, owns }: Account) =>
  level === 2 && owns.BTC ? NEWEST_FIRST.map(createPastOrder) : [];
