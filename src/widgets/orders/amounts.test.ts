import { amountOf, paymentOf, priceText } from './amounts';

const order = (paymentType: string, value: string, debit: string | null) => ({
  quoteAmount: { value, currency: 'TWD' as const, precision: 0 },
  paymentType,
  debit,
});

test.each([
  ['ATM', '10000', '3000', '10000', '7000'],
  ['HILIFE', '10000', '3000', '10000', '7020'],
  ['SEVEN_ELEVEN', '1000.2', '', '1001', '1026'],
  ['ATM', '1000.2', null, '1001', '1001'],
])('by %s, %s less %j: %s in all, %s to pay', (type, value, debit, total, payable) => {
  const payment = paymentOf(order(type, value, debit));
  expect([payment.total.value, payment.amountPayable.value]).toEqual([total, payable]);
});

test('what the server leaves out is not 0', () => {
  const payment = paymentOf({ quoteAmount: null, paymentType: 'HILIFE', debit: '3000' });
  expect([
    amountOf({ value: null, currency: 'BTC', precision: 8 }).toStringWithUnit(),
    payment.amountPayable.toString(),
    priceText(null, 'TWD'),
  ]).toEqual(['-- BTC', '--', 'NT$ --']);
});
