import { areLimitsKnown, refusalOf } from '@/widgets/orders/amountCheck';
import { boundsOf, isInSteps, largestAmount, precisionOf, roomIn } from './rules';

const product = {
  currency: 'ETH' as const,
  minFundingUnit: '0.1',
  maxFunding: '50',
  totalFunding: '900',
  maxTotalFunding: '1000',
};

test.each([
  ['20', '30'],
  ['0', '50'],
  ['50', '0'],
  ['60', '0'],
  [null, undefined],
])('who has subscribed %s has room for %s', (subscribed, room) => {
  expect(roomIn(product, subscribed)).toBe(room);
  expect(roomIn({ ...product, totalFunding: '999.9' }, '0')).toBe('0.1');
});

test('a product without a limit for one member has room for all that is left', () => {
  expect(roomIn({ ...product, maxFunding: null }, '60')).toBe('100');
});

test.each([
  ['0.01', '1.23456789', '100', '1.23'],
  ['0.10', '1.29', '100', '1.2'],
  ['1', '12.5', '30', '12'],
  ['0.001', '5', '0', '0'],
  ['1', undefined, '30', undefined],
])(
  'in steps of %s, a balance of %s and room for %s make %s',
  (minFundingUnit, balance, room, max) => {
    expect(largestAmount(balance, room, precisionOf({ minFundingUnit }))).toBe(max);
  },
);

test.each([
  ['60', '50', 'yield:available_amount_alert'],
  ['0.05', '50', 'yield:min_amount_limit_alert'],
  ['2000', '5000', 'yield:max_total_amount_limit_alert'],
  ['40', '50', 'yield:max_remaining_amount_limit_alert'],
  ['30', '30', undefined],
  ['0.1', '50', undefined],
])('%s out of %s is refused with %s', (amount, balance, refusal) => {
  expect(refusalOf(amount, boundsOf(product, balance, '30'))?.[0]).toBe(refusal);
});

test('nothing is judged by a balance that has not come', () => {
  expect(areLimitsKnown(boundsOf(product, undefined, '30'))).toBe(false);
});

test('steps are counted exactly', () => {
  expect([isInSteps('0.3', '0.1'), isInSteps('0.35', '0.1')]).toEqual([true, false]);
});
