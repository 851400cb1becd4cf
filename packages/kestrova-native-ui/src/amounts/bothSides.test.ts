import { Amount } from '../numbers/Amount';
import { bothSides } from './bothSides';

const PAIR = { base: 'BTC', quote: 'TWD', basePrecision: 8, quotePrecision: 0, price: '300' };

test.each([
  ['buy', '1.2345 BTC', '1.2345', '370.35', '1.2345', '371'],
  ['sell', '1.2345 BTC', '1.2345', '370.35', '1.2345', '370'],
  ['buy', '371 TWD', '1.23666666666666666667', '371', '1.23666666', '371'],
  ['sell', '370 TWD', '1.23333333333333333333', '370', '1.23333334', '370'],
])('a %s of %s', async (side, given, base, quote, roundedBase, roundedQuote) => {
  const [value = '', currency = ''] = given.split(' ');
  const sides = bothSides(new Amount(value, currency, 8), { ...PAIR, isBuyOrSend: side === 'buy' });
  expect(Object.values(sides).map((amount) => amount.value)).toEqual([
    base,
    quote,
    roundedBase,
    roundedQuote,
  ]);
});
