import { Alert, Amount } from 'kestrova-native-ui';
import type { OrderSide } from '@/api/money/orders';
import { amountRefusal, amountTips, checkAmount } from './amount';

const limits = {
  minimum: { value: '0.0001', currency: 'BTC' },
  maximum: { value: '1500', currency: 'BTC' },
};
const asset = { balance: '2' };
const baseAmount = new Amount('1', 'BTC', 8);

test.each<[OrderSide, string, ReturnType<typeof amountRefusal>]>([
  ['buy', '0.0001', undefined],
  ['buy', '0.00009999', ['trade:min_order_limit_alert', { amount: '0.0001 BTC' }]],
  ['buy', '1500', undefined],
  ['buy', '1500.00000001', ['trade:max_order_limit_alert', { amount: '1,500 BTC' }]],
  ['sell', '2', undefined],
  ['sell', '2.00000001', ['trade:available_amount_alert']],
  ['sell', '1501', ['trade:available_amount_alert']],
])('a %s of %s is refused with %j', (side, value, refusal) => {
  const amount = new Amount(value, 'BTC', 8);
  expect(amountRefusal({ side, asset, baseAmount: amount, ...limits })).toEqual(refusal);
});

test.each([
  ['balance', { asset: null }],
  ['minimum', { minimum: undefined }],
  ['maximum', { maximum: undefined }],
])('without the %s nothing goes on, and nothing is said', (_, missing) => {
  const alert = jest.spyOn(Alert, 'alert');
  const checked = { side: 'buy' as const, asset, baseAmount, ...limits };
  expect(checkAmount(checked)).toBe(true);
  expect(checkAmount({ ...checked, ...missing })).toBe(false);
  expect(alert).not.toHaveBeenCalled();
});

const t = (key: string, values = {}) => [key, ...Object.values(values)].join(' ');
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
