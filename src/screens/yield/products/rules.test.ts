import { isOpen } from '../rules';
import { darkened, subscribeTitle, takenShare } from './rules';

const full = { totalFunding: '1000', maxTotalFunding: '1000' };
const free = { ...full, totalFunding: '1000.0' };

test.each([
  ['pending', 'subscribe', 'full'],
  ['published', 'published', 'published'],
  ['fundraising', 'subscribe', 'full'],
  ['preparing', 'subscribe', 'full'],
  ['running', 'ended', 'ended'],
  ['finished', 'subscribe', 'full'],
])('a product that is %s says %s, a full one %s', (status, title, titleOfFull) => {
  expect(subscribeTitle({ status, ...free })).toBe(`yield:${title}`);
  expect(subscribeTitle({ status, ...full })).toBe(`yield:${titleOfFull}`);
  expect(isOpen({ status, ...free })).toBe(status === 'fundraising');
  expect(isOpen({ status, ...full })).toBe(false);
});

test.each([
  ['0', '1000', '0.00'],
  ['12345.5', '30000', '41.15'],
  ['1100', '1000', '110.00'],
  ['5', '0', undefined],
  [null, '1000', undefined],
])('%s of %s are %s %%', (totalFunding, maxTotalFunding, share) => {
  expect(takenShare({ totalFunding, maxTotalFunding })).toBe(share);
});

test.each([
  ['#ff0000', 'rgb(128, 0, 0)'],
  ['#ff8080', 'rgb(192, 0, 0)'],
  ['white', 'rgb(128, 128, 128)'],
  ['no colour', undefined],
])('%s is darkened to %s', (color, darker) => {
  expect(darkened(color)).toBe(darker);
});
