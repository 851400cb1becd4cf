import { addSpaceEveryCount, unbroken } from './text';

test.each([
  ['ABCDEFGHIJ', 'ABCD EFGH IJ'],
  ['12345678', '1234 5678'],
  ['123', '123'],
  [undefined, ''],
])('groups %s', (text, grouped) => {
  expect(addSpaceEveryCount(text, 4)).toBe(grouped);
});

test.each([
  ['Pay 1,250 TWD in NT$ 5 coins', 'Pay 1,250_TWD in NT$_5 coins'],
  ['USDT 60D (7% ~ 12%)', 'USDT 60D (7%_~_12%)'],
  ['NT$ -5 or US$ - -', 'NT$_-5 or US$ - -'],
  ['2 A or 3 days', '2 A or 3 days'],
])('%s', (text, joined) => {
  expect(unbroken(text).replaceAll('\u00a0', '_')).toBe(joined);
});
