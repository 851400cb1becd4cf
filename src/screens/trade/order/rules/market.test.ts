import type { OrderSide } from '@/api/money/orders';
import { basesFor, buyPriceOf, firstQuote, largestAmount, orderPrice, quotesFor } from './market';

test.each([
  ['BTC', 'TWD', 'TWD'],
  ['BTC', 'USD', 'USDC'],
  ['USDC', 'USD', 'TWD'],
])('%s for somebody who thinks in %s starts against %s', (base, fiat, quote) => {
  expect(firstQuote(base, fiat)).toBe(quote);
});

test('no coin is traded for itself, nor a USD coin for USDT', () => {
  const coins = ['BTC', 'USDC', 'USDT', 'DAI'];
  expect(basesFor('USDT', coins)).toEqual(['BTC']);
  expect(basesFor('USDC', coins)).toEqual(['BTC', 'USDT', 'DAI']);
  expect(quotesFor('USDC')).toEqual(['TWD', 'USD']);
  expect(quotesFor('BTC')).toEqual(['TWD', 'USDC', 'USDT', 'USD']);
});

test('a price that is empty or 0 is none', () => {
  const ticker = {
    buyPrice: '300',
    buyPriceByType: [
      { paymentType: 'ATM', price: '301' },
      { paymentType: 'HILIFE', price: '0' },
      { paymentType: 'LINE_BANK', price: '' },
    ],
    sellPrice: '0',
  };
  const prices = ['ATM', 'HILIFE', 'LINE_BANK'].map((type) => buyPriceOf(ticker, type));
  expect(prices).toEqual(['301', '300', '300']);
  expect(orderPrice(ticker, 'sell', 'ATM')).toBeUndefined();
  expect(orderPrice(undefined, 'buy', 'ATM')).toBeUndefined();
});

const hilife = { paymentType: 'HILIFE', price: '301' };

test.each([
  ['has none', [{ ...hilife, price: null }], '300'],
  [
    'has none, while that of another fails',
    [
      { ...hilife, price: null },
      { paymentType: 'ATM', price: null, failedFields: ['price'] },
    ],
    '300',
  ],
  ['fails', [{ ...hilife, price: null, failedFields: ['price'] }], undefined],
  [
    'may be one that doesn’t say whose it is',
    [{ ...hilife, paymentType: null, failedFields: ['paymentType'] }],
    undefined,
  ],
  ['fails with all others', undefined, undefined],
])('where the price of a way to pay %s, that of the balance is known', (_, prices, price) => {
  const ticker = { buyPrice: '300', buyPriceByType: prices, sellPrice: '299' };
  expect(buyPriceOf(ticker, 'TWD_BALANCE')).toBe('300');
  expect(buyPriceOf(ticker, 'HILIFE')).toBe(price);
});

test.each<[OrderSide, string, string, number, string]>([
  ['sell', 'TWD', '0.5', 2, '0.5 BTC'],
  ['sell', 'TWD', '1.5', 2, '0.9 BTC'],
  ['sell', 'USDT', '1.5', 1, '1.5 BTC'],
  ['buy', 'USD', '89.999', 2, '89.99 USD'],
  ['buy', 'USD', '90.01', 2, '0.9 BTC'],
])('the most to %s for %s with %s (level %s) is %s', (side, quote, balance, accountLevel, most) => {
  const maximum = { value: '0.9', currency: 'BTC' };
  const input = { side, base: 'BTC', quote, price: '100', maximum, balance, accountLevel };
  expect(largestAmount(input).toStringWithUnit()).toBe(most);
});
