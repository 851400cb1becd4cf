import { areLimitsKnown, refusalOf } from '@/widgets/orders/amountCheck';
import type { Contact } from '@/widgets/contacts/contact';
import { actualAmount, boundsOf, feeTo, isDefiAccount, sentAmount } from './rules';

const contact = (fields: Partial<Contact> = {}): Contact => ({
  id: '1',
  name: 'Wallet',
  suspended: false,
  currencyVersion: 'trc20usdt',
  ...fields,
});
const fees = { btc: '0.0002', trc20usdt: '2.50', usdt: null } as never;

test.each([
  ['its network', contact(), '2.5'],
  ['no network', contact({ currencyVersion: null }), '0.0002'],
  ['a network without a fee', contact({ currencyVersion: 'usdt' }), undefined],
  ['a network that nobody knows', contact({ currencyVersion: 'constructor' }), undefined],
  ['another member', contact({ isInternal: true }), '0'],
])('the fee to %s', (_, to, fee) => {
  expect(feeTo(to, fees)).toBe(fee);
});

test.each([
  ['0.3', '0.1', '0.2'],
  ['0.1', '0.1', '0'],
  ['0.01', '0.1', '0'],
  ['', '0.1', '0'],
  ['1', undefined, undefined],
])('of %s with a fee of %s arrives %s', (amount, fee, actual) => {
  expect(actualAmount(amount, fee)).toBe(actual);
});

test('what is sent has all decimals and is never more than was typed', () => {
  expect(sentAmount('0.5', 8)).toBe('0.50000000');
  expect(sentAmount('0.129', 2)).toBe('0.12');
});

test('members may send each other as little as they like, but not more than they have', () => {
  const minimum = { value: '1', currency: 'USDT' as const, precision: 6 };
  const limits = { balance: '5', minimum };
  const refusal = (amount: string, to: Contact) => refusalOf(amount, boundsOf(to, limits))?.[0];
  const member = contact({ isInternal: true });
  expect(refusal('0.5', contact())).toBe('trade:min_transaction_limit_alert');
  expect(refusal('0.5', member)).toBeUndefined();
  expect(refusal('5.1', member)).toBe('trade:available_amount_alert');
  expect(areLimitsKnown(boundsOf(contact(), { ...limits, minimum: null }))).toBe(false);
});

test('an account of the DeFi product is known by its exact address', () => {
  expect(isDefiAccount(contact({ email: 'defi-1@kestrova.example' }))).toBe(true);
  expect(isDefiAccount(contact({ email: 'Defi-1@kestrova.example' }))).toBe(false);
});
