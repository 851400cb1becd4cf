import { areLimitsKnown, refusalOf, type Bound } from './amountCheck';

const bounds: Bound[] = [
  { most: '1500.5', refusal: 'trade:insufficient_balance' },
  { most: 'unlimited', refusal: 'asset:per_withdraw_limit_alert' },
  { least: '1000', refusal: 'asset:min_withdraw_limit_alert', unit: 'TWD' },
];

test.each([
  ['1500.5', undefined],
  ['1000', undefined],
  ['1500.50000001', ['trade:insufficient_balance', { amount: '1,500.5' }]],
  ['999.99999999', ['asset:min_withdraw_limit_alert', { amount: '1,000 TWD' }]],
])('%s', (amount, refusal) => {
  expect(refusalOf(amount, bounds)).toEqual(refusal);
});

test('the first bound that is broken is the one that is told', () => {
  const both: Bound[] = [
    { most: '5', refusal: 'asset:per_withdraw_limit_alert' },
    { most: '3', refusal: 'asset:daily_payout_quota_alert' },
  ];
  expect(refusalOf('6', both)?.[0]).toBe('asset:per_withdraw_limit_alert');
  expect(refusalOf('4', both)?.[0]).toBe('asset:daily_payout_quota_alert');
});

test('a limit that is missing or makes no sense lets nothing be judged; 0 is one', () => {
  const least = (limit?: string | null): Bound[] => [{ least: limit, refusal: 'error' }];
  expect([undefined, null, '', ' - -', '0'].map((limit) => areLimitsKnown(least(limit)))).toEqual([
    false,
    false,
    false,
    false,
    true,
  ]);
});
