import { estimate } from './amountText';

test('an estimate is rounded up to whole TWD, and missing with the price', () => {
  expect(estimate('0.01', '3000001.2')).toBe('30,001');
  expect(estimate('0.5', '3000001')).toBe('1,500,001');
  expect(estimate('0.01', undefined)).toBeUndefined();
});
