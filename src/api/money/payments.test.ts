import { Amount } from 'kestrova-native-ui';
import { calculateTransferFee, getCalculatedAmountValue, getPaymentMethods } from './payments';

const twd = (value: string) => new Amount(value, 'TWD', 0);

test.each([
  ['buy', 'HILIFE', undefined, '1020'],
  ['buy', 'SEVEN_ELEVEN', undefined, '1025'],
  ['buy', 'ATM', true, '1000'],
  ['buy', 'USD_BALANCE', undefined, '1000'],
  ['sell', 'ATM', true, '985'],
  ['sell', 'SEVEN_ELEVEN', undefined, '1000'],
] as const)('1000 to %s by %s, with the transfer fee %s, reads %s', (...row) => {
  const [side, paymentType, showTransferFee, shown] = row;
  const quoteAmount = { value: '1000' };
  expect(getCalculatedAmountValue({ side, paymentType, quoteAmount, showTransferFee })).toBe(shown);
});

test('an amount keeps every digit', () => {
  const quoteAmount = { value: '12345678901234567.89' };
  expect(getCalculatedAmountValue({ side: 'buy', paymentType: 'HILIFE', quoteAmount })).toBe(
    '12345678901234587.89',
  );
});

test('the TWD balance pays its part, the chosen method the rest and the fee', () => {
  expect(getPaymentMethods('SEVEN_ELEVEN', twd('1000'), '300')).toEqual({
    amountPayable: twd('725'),
    paymentMethods: [
      { type: 'TWD_BALANCE', value: '300 TWD', fee: 25 },
      { type: 'SEVEN_ELEVEN', value: '700 TWD', fee: 25 },
    ],
  });
});

test.each([
  ['ATM', '1000', '0', 'ATM 1,000 TWD', '1000'],
  ['ATM', '1000.4', '0.2', 'TWD_BALANCE 0 TWD, ATM 1,001 TWD', '1001'],
  ['HILIFE', '1000.4', undefined, 'HILIFE 1,000 TWD', '1021'],
  ['TWD_BALANCE', '1000', '1000', 'TWD_BALANCE 1,000 TWD', '1000'],
] as const)('%s for %s with %s from the balance: %s, to pay %s', (...row) => {
  const [type, amount, debit, parts, payable] = row;
  const { amountPayable, paymentMethods } = getPaymentMethods(type, twd(amount), debit);
  expect(paymentMethods.map((part) => `${part.type} ${part.value}`).join(', ')).toBe(parts);
  expect(amountPayable.value).toBe(payable);
});

test.each([
  ['a company above the limit for everybody', true, 'unlimited', '2500000', '100'],
  ['a company at that limit', true, 'unlimited', '2000000', '15'],
  ['a company without a higher limit', true, '2000000', '2500000', '15'],
  ['a company whose limit is unknown', true, null, '2500000', '15'],
  ['a person', false, 'unlimited', '2500000', '15'],
])('%s pays out for the fee that belongs to it', (_, isCorporate, customerLimit, amount, fee) => {
  const fees = { globalLimit: '2000000', excessFee: '100', transferFee: '15' };
  expect(calculateTransferFee({ isCorporate, customerLimit, amount, ...fees })).toBe(fee);
});
