import { Amount } from 'kestrova-native-ui';
import { convert } from './rules';

test.each([
  ['1000', 'TWD', '31.5', '31.74603175', '1000'],
  ['31.74603175', 'USDT', '31.5', '31.74603175', '1000'],
  ['0.5', 'USDT', '31.5', '0.5', '15'],
  ['999999999999999', 'TWD', '31.5', '31746031746031.71428572', '999999999999999'],
  ['1000', 'TWD', null, undefined, undefined],
  ['1000', 'TWD', '0', undefined, undefined],
])('%s %s at a price of %s', (value, unit, price, coins, twd) => {
  const converted = convert(new Amount(value, unit, 8), 'USDT', price);
  expect([converted?.coins.value, converted?.twd.value]).toEqual([coins, twd]);
});
