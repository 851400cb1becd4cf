import { Amount } from './Amount';

test.each([
  ['1234.5678', 2, '1,234.57', '1,234.57'],
  ['0.125', 2, '0.13', '0.13'],
  ['0.10', 8, '0.1', '0.1'],
  ['12.', 0, '12', '12.'],
  ['98765432109876543210.12345678', 8, '98,765,432,109,876,543,210.12345678', undefined],
])('%s with precision %i is shown as %s', (value, precision, shown, typed = shown) => {
  const amount = new Amount(value, 'BTC', precision);
  expect([amount.toString(), amount.toInputString()]).toEqual([shown, typed]);
});

test('a conversion keeps every digit and leaves the original alone', () => {
  const twd = new Amount('100', 'TWD', 0);
  expect(twd.toBase('BTC', '300', 8)).toEqual(new Amount('0.33333333333333333333', 'BTC', 8));
  expect(twd.toStringWithUnit()).toBe('100 TWD');
  expect(new Amount('0.001', 'BTC', 8).toQuote('TWD', '199.5', 0).value).toBe('0.1995');
  expect(new Amount('1.5', 'BTC', 8).toQuote('TWD', '2', 0).value).toBe('3');
  expect(new Amount('0.00000001', 'BTC', 8).toQuote('USD', '0.00000001', 2).value).toBe(
    '0.0000000000000001',
  );
  expect(new Amount('12345678901234567.89', 'USD', 2).toQuote('TWD', '30.1', 0).value).toBe(
    '371604934927160493.489',
  );
});

test.each(['0', ''])('without a price (%j) the other side is 0', (price) => {
  expect(new Amount('100', 'TWD', 0).toBase('BTC', price, 8).value).toBe('0');
  expect(new Amount('0', 'TWD', 0).toBase('BTC', price, 8).value).toBe('0');
  expect(new Amount('1', 'BTC', 8).toQuote('TWD', price, 0).value).toBe('0');
});
