import type { OrderSide } from '@/api/money/orders';
import { areLimitsKnown, refusalOf } from '@/widgets/orders/amountCheck';
import { amountTips, boundsOf } from './amount';

const limits = {
  minimum: { value: '0.0001', currency: 'BTC' },
  maximum: { value: '1500', currency: 'BTC' },
};
const asset = { balance: '2' };

const t = (key: string, values = {}) => [key, ...Object.values(values)].join(' ');

test.each<[OrderSide, string, string | undefined]>([
  ['buy', '0.0001', undefined],
  ['buy', '0.00009999', 'trade:min_order_limit_alert 0.0001 BTC'],
  ['buy', '1500', undefined],
  ['buy', '1500.00000001', 'trade:max_order_limit_alert 1,500 BTC'],
  ['sell', '2', undefined],
  ['sell', '2.00000001', 'trade:available_amount_alert 2'],
  ['sell', '1501', 'trade:available_amount_alert 2'],
])('a %s of %s is refused with %j', (side, value, refusal) => {
  const broken = refusalOf(value, boundsOf({ side, asset, ...limits }));
  expect(broken && t(...broken)).toBe(refusal);
});

test.each([
  ['balance', { side: 'sell' as const, asset: undefined }],
  ['minimum', { minimum: undefined }],
  ['maximum', { maximum: undefined }],
])('without the %s nothing goes on', (_, missing) => {
  const market = { side: 'buy' as const, asset, ...limits };
  expect(areLimitsKnown(boundsOf(market))).toBe(true);
  expect(areLimitsKnown(boundsOf({ ...market, ...missing }))).toBe(false);
});

test('a first coin can be bought, and not sold', () => {
  expect(areLimitsKnown(boundsOf({ side: 'buy', asset: null, ...limits }))).toBe(true);
  expect(areLimitsKnown(boundsOf({ side: 'sell', asset: null, ...limits }))).toBe(false);
});

const LIMITS = '0.0001 BTC ≤ trade:buying_amount ≤ 1,500 BTC';

test.each<[OrderSide, string, string | undefined, string[]]>([
  ['buy', 'TWD', '1000', [LIMITS]],
  ['buy', 'USD', '4200.5', ['trade:amount_currency_available 4,200.5 USD', LIMITS]],
  ['sell', 'TWD', '0.123456789', ['trade:available_amount 0.12345678 BTC']],
  ['sell', 'USDT', undefined, ['trade:amount_currency_available  - - BTC']],
])('before a %s for %s the member reads', (side, quote, balance, tips) => {
  const given = side === 'buy' ? limits : { minimum: undefined, maximum: undefined };
  expect(amountTips(t, { side, base: 'BTC', quote, balance, ...given })).toEqual(tips);
});
