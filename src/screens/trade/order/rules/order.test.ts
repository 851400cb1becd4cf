import { Amount } from 'kestrova-native-ui';
import type { PaymentMethod } from '@/api/money/orders';
import { settleOrder } from './order';

const settle = (side: string, typed: string, price: string, payment = {}) => {
  const [value = '', currency = ''] = typed.split(' ');
  return settleOrder({
    side: side as 'buy' | 'sell',
    base: 'BTC',
    quote: currency === 'BTC' ? 'TWD' : currency,
    lockedAmount: new Amount(value, currency, 8),
    price,
    paymentType: 'TWD_BALANCE',
    payWithBalance: false,
    twdBalance: '3000',
    balancePrice: price,
    ...payment,
  });
};

test.each([
  ['buy', '0.5 BTC', '1000001', '0.5', '500000.5', 'volume', '500,001 TWD'],
  ['sell', '0.5 BTC', '1000001', '0.5', '500000.5', 'volume', '500,000 TWD'],
  ['buy', '1000 TWD', '3', '333.33333333', '1000', 'funds', '1,000 TWD'],
  ['sell', '1000 TWD', '3', '333.33333334', '1000', 'funds', '1,000 TWD'],
  ['buy', '10. USD', '4', '2.5', '10', 'funds', '10 USD'],
])('a %s of %s at %s', (side, typed, price, base, quote, fixedAmount, total) => {
  const settled = settle(side, typed, price);
  const { baseAmount, quoteAmount, ...order } = settled.order;
  expect([baseAmount.value, quoteAmount.value]).toEqual([base, quote]);
  expect(order).toEqual({ price, fixedAmount, paymentType: 'TWD_BALANCE', debit: '0' });
  expect(settled.total.toStringWithUnit()).toBe(total);
});

test.each<[string, PaymentMethod, boolean, string | undefined, string, string]>([
  ['buy', 'ATM', true, '3000', '3000', '7,000 TWD'],
  ['buy', 'ATM', true, '3000.9', '3000', '7,000 TWD'],
  ['buy', 'ATM', true, '9999.9', '9999', '1 TWD'],
  ['buy', 'ATM', true, undefined, '0', '10,000 TWD'],
  ['buy', 'ATM', false, '3000', '0', '10,000 TWD'],
  ['buy', 'HILIFE', true, '3000', '3000', '7,020 TWD'],
  ['buy', 'HILIFE', false, '3000', '0', '10,020 TWD'],
  ['buy', 'LINE_BANK', true, '3000', '0', '10,000 TWD'],
  ['buy', 'TWD_BALANCE', true, '3000', '0', '10,000 TWD'],
  ['sell', 'TWD_BALANCE', true, '3000', '0', '10,000 TWD'],
  ['sell', 'LINE_BANK', true, '3000', '0', '10,000 TWD'],
])(
  'a %s by %s (with the balance: %s, which is %s) debits %s and leaves %s',
  (side, paymentType, payWithBalance, twdBalance, debit, payable) => {
    const payment = { paymentType, payWithBalance, twdBalance };
    const settled = settle(side, '10000 TWD', '3000000', payment);
    expect(settled.order).toMatchObject({ paymentType, debit });
    expect(settled.payment.amountPayable.toStringWithUnit()).toBe(payable);
  },
);

test.each<PaymentMethod>(['ATM', 'HILIFE'])(
  'an order by %s that the balance covers by now is paid by the balance, at its price',
  (paymentType) => {
    const payment = { paymentType, payWithBalance: true, twdBalance: '10000', balancePrice: '4' };
    const { order, payment: shown } = settle('buy', '10000 TWD', '5', payment);
    expect(order).toMatchObject({ paymentType: 'TWD_BALANCE', price: '4', debit: '0' });
    expect(order.baseAmount.value).toBe('2500');
    expect(shown.paymentMethods).toMatchObject([{ type: 'TWD_BALANCE', value: '10,000 TWD' }]);
    expect(shown.amountPayable.toStringWithUnit()).toBe('10,000 TWD');
  },
);
