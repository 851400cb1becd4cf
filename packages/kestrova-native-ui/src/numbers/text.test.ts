import { addSpaceEveryCount } from './text';

test.each([
  ['ABCDEFGHIJ', 'ABCD EFGH IJ'],
  ['12345678', '1234 5678'],
  ['123', '123'],
  [undefined, ''],
])('groups %s', (text, grouped) => {
  expect(addSpaceEveryCount(text, 4)).toBe(grouped);
});
