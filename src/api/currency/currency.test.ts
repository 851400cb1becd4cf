import { EXPLORER_URL, fiatPrecision, toNumberString, tradePrecision, type FiatCurrency } from '.';

test.each<[string, FiatCurrency, number]>([
  ['btc', 'TWD', 0],
  ['USDT', 'TWD', 3],
  ['POLYGONMATIC', 'TWD', 0],
  ['POLYGONMATIC', 'USD', 4],
  ['MITH', 'USD', 0],
  ['nothing', 'USD', 0],
])('a price of %s in %s has %d decimals', (code, fiat, decimals) => {
  expect(fiatPrecision(code, fiat)).toBe(decimals);
});

test.each([
  ['TWD', 0],
  ['USD', 2],
  ['USDT', 8],
])('an amount of %s to trade has %d decimals', (code, decimals) => {
  expect(tradePrecision(code)).toBe(decimals);
});

test.each<[string, string | undefined, FiatCurrency, string]>([
  ['', 'BTC', 'TWD', ''],
  ['1,000', undefined, 'TWD', '1000'],
  ['1,234.50', 'BTC', 'TWD', '1235'],
  ['31.2000', 'USDT', 'TWD', '31.2'],
  ['0.00012', 'QOX', 'USD', '0.0001'],
  ['0.0000001', undefined, 'USD', '0.0000001'],
])('the price %j of %s in %s is sent as %j', (text, code, fiat, sent) => {
  expect(toNumberString(text, code, fiat)).toBe(sent);
});

test('a transaction is found on the network that its code names', () => {
  expect(EXPLORER_URL.ARBETH).toMatch(/^https:\/\/arbitrum.*\/tx\/$/);
  expect(EXPLORER_URL.LTC).toMatch(/\/litecoin\/transaction\/$/);
  expect(EXPLORER_URL.TWD).toBeUndefined();
});
