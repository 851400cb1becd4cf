import { isMoved } from './moveOnce';

jest.mock('@/widgets/orders/sendOnce', () => ({
  ...jest.requireActual('@/widgets/orders/sendOnce'),
  sendOnce: () => {},
}));

const sent = (fields: object = {}) => ({
  id: '1',
  type: 'EXTERNAL_SEND',
  fee: '0.0002',
  baseAmount: { currency: 'BTC' as const, value: '0.0098', precision: 8 },
  recipient: { email: null, address: 'bc1Q' },
  ...fields,
});

test.each([
  ['the amount with its fee', sent(), true],
  ['a payout', sent({ type: 'FIAT_WITHDRAWAL' }), true],
  [
    'the amount as the server may also tell it',
    sent({ baseAmount: { ...sent().baseAmount, value: '0.01000000' } }),
    true,
  ],
  ['another amount', sent({ fee: '0' }), false],
  ['another coin', sent({ baseAmount: { ...sent().baseAmount, currency: 'ETH' } }), false],
  ['something received', sent({ type: 'EXTERNAL_RECEIVE' }), false],
  ['a record whose amount is missing', sent({ baseAmount: null }), undefined],
  ['a record whose fee is missing', sent({ fee: null }), undefined],
  ['a record whose kind is missing', sent({ type: null }), undefined],
])('%s', (_, transaction, isOurs) => {
  expect(isMoved(transaction, { currency: 'BTC', amount: '0.01' })).toBe(isOurs);
});

test.each([
  ['its address, however it is written', sent(), true],
  ['another one', sent({ recipient: { email: 'amy@example.com', address: null } }), undefined],
  ['nobody', sent({ recipient: null }), undefined],
  ['its address, and another amount', sent({ fee: '0' }), false],
])('what names %s', (_, transaction, isOurs) => {
  expect(isMoved(transaction, { currency: 'BTC', amount: '0.01', to: 'bc1q' })).toBe(isOurs);
});
