import { daysRun, totalsOf } from './rules';

const subscriptions = (...amounts: (string | null)[]) =>
  amounts.map((amount, index) => ({ id: String(index), amount, subscribeNext: false }));

test.each([
  [['1000'], '1000', '4.10958904'],
  [['1', '1', '1'], '3', '0.01232874'],
  [[], '0', '0'],
  [['1', null], undefined, undefined],
])('%j at 5 %% over 30 days', (amounts, amount, gain) => {
  const held = { lendingSubscriptions: subscriptions(...amounts), interestRate: '0.05', days: 30 };
  const totals = totalsOf(held);
  expect([totals.amount?.toFixed(), totals.gain?.toFixed()]).toEqual([amount, gain]);
});

test('subscriptions that failed aren’t none', () => {
  const none = { lendingSubscriptions: null, interestRate: '0.05', days: 30 };
  expect(totalsOf(none).amount?.toFixed()).toBe('0');
  const failed = { ...none, failedFields: ['lendingSubscriptions'] };
  expect(totalsOf(failed).amount).toBeUndefined();
});

test.each([
  ['2027-01-31T00:30', '2027-01-21T23:59', 20],
  ['2027-01-31T23:30', '2027-01-31T00:01', 30],
  ['2027-01-31T00:30', '2027-02-03T00:00', 30],
  ['2027-01-31T00:30', '2026-12-20T00:00', 0],
])('of a month that ends on %s, %s has run %s days', (end, now, days) => {
  expect(daysRun({ days: 30, endedAt: String(Date.parse(end)) }, Date.parse(now))).toBe(days);
});
