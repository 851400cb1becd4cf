import type { FiatCurrency } from '@/api/currency';
import { changeLanguage, translate } from '@/services/i18n';
import type { Limits } from './operations';
import { largestPayout, limitTexts, limitsOf } from './rules';

beforeAll(() => changeLanguage('en'));

const limits = (fiat: FiatCurrency, balance: string | null, ...quotas: (string | null)[]) => {
  const [once, day, month] = quotas.map((value) => ({ value, currency: fiat, precision: 2 }));
  const market = {
    [`perSell${fiat}Quota`]: once,
    [`remainingDailyOutbound${fiat}Quota`]: day,
    [`remainingMonthlyOutbound${fiat}Quota`]: month,
  };
  const minimumWithdrawal = { twd: '100', usd: '10' };
  return {
    me: { fiatAsset: { balance } },
    market: quotas.length ? market : null,
    minimumWithdrawal,
  } as unknown as Limits;
};

test.each([
  ['TWD', ['900000', '1500000', '50000', '70000'], '50000'],
  ['TWD', ['900000', 'unlimited', 'unlimited', 'unlimited'], '900000'],
  ['TWD', ['900000', 'unlimited', '70000', 'unlimited'], '70000'],
  ['TWD', ['900000'], '500000'],
  ['USD', ['9000', '5000', '1234.567', '6000'], '1234.56'],
  ['USD', [null, '5000', '5000', '5000'], undefined],
  ['USD', ['9000', '5000', null, '5000'], undefined],
] as const)('in %s, of %j at most %s leaves', (fiat, [balance, ...quotas], largest) => {
  expect(largestPayout(limitsOf(limits(fiat, balance, ...quotas), fiat))).toBe(largest);
});

test('the limits in words', () => {
  const payout = limitsOf(limits('USD', '9000', '5000', '1234.567', 'unlimited'), 'USD');
  expect(limitTexts(translate, payout, 'USD')).toEqual([
    'Per Withdrawal Limit: 10 ~ 5,000 USD',
    'Daily Limit: 1,234.56 USD',
    'Monthly Limit: Unlimited',
  ]);
});
