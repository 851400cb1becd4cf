import { Amount } from 'kestrova-native-ui';
import type { PaymentMethod } from '@/api/money/orders';
import {
  getDefaultPaymentType,
  checkPayment,
  mayTradeFor,
  methodsOnOffer,
  suspension,
} from './payment';

const everything = { quote: 'TWD', isLineBankBound: true, isLineBankOn: true, isCorporate: false };

test.each([
  [{}, ['TWD_BALANCE', 'LINE_BANK', 'ATM', 'HILIFE']],
  [{ isLineBankBound: false }, ['TWD_BALANCE', 'ATM', 'HILIFE']],
  [{ isLineBankOn: false }, ['TWD_BALANCE', 'ATM', 'HILIFE']],
  [{ isCorporate: true }, ['TWD_BALANCE', 'ATM', 'HILIFE']],
  [{ quote: 'USD' }, ['TWD_BALANCE']],
])('with %j the ways to pay are %j', (change, methods) => {
  expect(methodsOnOffer({ ...everything, ...change })).toEqual(methods);
});

test.each([
  ['buy', true, 'LINE_BANK'],
  ['buy', undefined, 'TWD_BALANCE'],
  ['sell', true, 'TWD_BALANCE'],
] as const)('to %s with a new LINE Bank account (%s) begins with %s', (side, isNew, method) => {
  expect(getDefaultPaymentType(side, isNew)).toBe(method);
});

test.each<[PaymentMethod, string, boolean, object]>([
  ['TWD_BALANCE', '5000', true, { isShort: false, isPayable: true }],
  ['TWD_BALANCE', '5001', true, { isShort: true, isSplit: false, isPayable: false }],
  ['ATM', '9000000', false, { isExceeded: false, isPayable: true }],
  ['HILIFE', '24000', true, { isSplit: true, isExceeded: false, isPayable: true }],
  ['HILIFE', '24000', false, { isExceeded: true, isPayable: false }],
  ['HILIFE', '25001', true, { isExceeded: true, isPayable: false }],
  ['LINE_BANK', '100000', true, { isExceeded: false, isPayable: true }],
  ['LINE_BANK', '100001', true, { isExceeded: true, isPayable: false }],
])('with a balance of 5,000, %s pays %s (split: %s): %j', (paymentType, value, isOn, judged) => {
  const total = new Amount(value, 'TWD', 0);
  const payment = { paymentType, total, balance: '5000', debitFromBalance: isOn };
  expect(checkPayment(payment)).toMatchObject(judged);
});

test('a balance that is not known pays nothing, and is not called short', () => {
  const unknown = { total: new Amount('1', 'TWD', 0), balance: undefined, debitFromBalance: true };
  const check = (paymentType: PaymentMethod) => checkPayment({ ...unknown, paymentType });
  expect(check('TWD_BALANCE')).toMatchObject({ isShort: false, isPayable: false });
  expect(check('ATM')).toMatchObject({ isShort: false, isPayable: true });
});

test.each([
  ['TWD', 1, true, false],
  ['TWD', 2, false, true],
  ['USD', 2, false, false],
  ['USD', 2, true, true],
  ['USDT', 0, false, true],
])('%s at level %s (USD account: %s)', (quote, accountLevel, isUsdBankVerified, may) => {
  expect(mayTradeFor(quote, { accountLevel, isUsdBankVerified })).toBe(may);
});

test('an order in one fiat closes the market of the other for a day', () => {
  const minute = 60_000;
  const day = 24 * 60 * minute;
  const now = 10 * day;
  const usd = now - day + minute;
  expect(suspension('TWD', { usd, twd: null }, now)).toEqual({
    other: 'USD',
    retryTime: usd + day + minute,
  });
  expect(suspension('TWD', { usd: now - day, twd: now }, now)).toBeUndefined();
  expect(suspension('USDT', { usd: now, twd: now }, now)).toBeUndefined();
  expect(suspension('USD', undefined, now)).toBeUndefined();
});
