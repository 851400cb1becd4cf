import { BigNumber } from 'kestrova-native-ui';
import { averageCost, presetPrice, priceToSet, showPrice } from './rules';

test.each([
  ['333', -3, 'BTC', '323'],
  ['250', -3, 'BTC', '243'],
  ['250', -5, 'BTC', '238'],
  ['250', 20, 'BTC', '300'],
  ['32.123', -5, 'USDT', '30.517'],
])('%s and %i%% in %s give %s', (price, percent, code, preset) => {
  expect(presetPrice(price, percent, code, 'TWD')).toBe(preset);
});

test.each([
  [
    'a new alert at 0 is set at the current price',
    { text: '0', current: '250', isNew: true },
    '250',
  ],
  ['an existing one has to have a price', { text: '0', current: '250', isNew: false }, ''],
  ['nothing typed sets nothing', { text: '', current: '250', isNew: true }, ''],
  ['a price still being typed counts', { text: '12.', isNew: true }, '12'],
  ['a price that is not known sets nothing', { text: '0', isNew: true }, ''],
])('%s', (_, entry, price) => {
  expect(priceToSet(entry, 'USDT', 'TWD')).toBe(price);
});

test('an alert’s price shows as it was set', () => {
  expect(showPrice('1234.50', 'TWD')).toBe('NT$ 1,234.5');
});

test.each([
  ['3150000', 'TWD', undefined, '3,150,000'],
  ['3150000', 'USD', new BigNumber(31.5), '100,000'],
  ['3150000', 'USD', undefined, undefined],
  ['0', 'TWD', undefined, undefined],
  [null, 'TWD', undefined, undefined],
] as const)('an average cost of %s TWD in %s', (cost, fiat, rate, shown) => {
  expect(averageCost(cost, rate, 'BTC', fiat)).toBe(shown);
});
