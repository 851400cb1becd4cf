import { missingStake } from './rules';

test.each([
  ['3000', '1200.5', '1799.5'],
  ['3000', '4000', '0'],
  ['3000', undefined, undefined],
  ['0.0', undefined, '0'],
  ['', undefined, '0'],
  [null, undefined, '0'],
])('a product that takes %j, with %j staked, lacks %j', (required, staked, missing) => {
  expect(missingStake(required, staked)).toBe(missing);
});
