import { getPatterns } from './patterns';
import { validate, type Values } from './validate';

const patterns = getPatterns((key: string, limits) =>
  [`^${key.replace('validation:', '')}`, limits?.count && '%{count}'].filter(Boolean).join(' '),
);

function check(field: keyof typeof patterns, value: string, others: Values = {}) {
  return validate({ ...others, [field]: value }, { [field]: patterns[field].value })?.[field];
}

test.each([
  ['email', 'a.b@mail.example.tw'],
  ['referral', ''],
  ['referral', 'ABCD1234'],
  ['password', 'Abcdefg1'],
  ['name', 'Jean-Luc Wáng 王'],
  ['identityTW', 'A123456789'],
  ['identityTW', 'a123456789'],
  ['identityARC', 'A800000014'],
  ['identityARC', 'AC01234567'],
  ['identityPassport', '351234567X'],
  ['phoneBarcode', '/AB+1,.-'],
  ['phone', '0'],
  ['bankAccountNumber', '12345678901234'],
  ['unionBankUsdAccountNumber', '012345678901'],
  ['idMarkDate', '1130229'],
] as const)('%s takes "%s"', (field, value) => {
  expect(check(field, value)).toBeUndefined();
});

test.each([
  ['email', 'a@b', ['email_wrong_format']],
  ['referral', 'ABCD123', ['referral_wrong_length 8']],
  ['password', 'abc', ['password_too_short 8', 'password_wrong_format']],
  ['name', '', ['name_wrong_format']],
  ['name', 'J. Wang', ['name_wrong_format']],
  ['identityTW', 'A123456788', ['identity_number_wrong_format']],
  ['identityTW', 'A800000014', ['identity_number_wrong_format']],
  ['identityARC', 'A800000015', ['arc_number_wrong_format']],
  ['identityARC', 'AC01234568', ['arc_number_wrong_format']],
  ['phoneBarcode', '/AB_1234', ['phone_barcode_wrong_format']],
  ['address', ' ', ['address_required']],
  ['phone', '123456789012345678901', ['phone_number_wrong_length']],
  ['bankAccountNumber', '1234567a', ['bank_account_wrong_length']],
  ['unionBankUsdAccountNumber', '01234567890', ['union_bank_usd_account_wrong_length']],
  ['unionBankUsdAccountNumber', '888345678901', ['union_bank_usd_account_usd_account']],
] as const)('%s refuses "%s"', (field, value, messages) => {
  expect(check(field, value)).toEqual(messages);
});

test('a value that was never set is an empty one', () => {
  const rules = { gender: patterns.gender.value, code: patterns.referral.value };
  expect(validate({}, rules)).toEqual({ gender: ['gender_required'] });
});

test('passwords are compared exactly', () => {
  const password = 'Abcdefg1';
  expect(check('passwordConfirmation', password, { password })).toBeUndefined();
  expect(check('passwordConfirmation', 'Abcdefg1 ', { password })).toHaveLength(1);
  expect(check('newPassword', 'Abcdefg2', { oldPassword: password })).toBeUndefined();
  expect(check('newPassword', 'abc', { oldPassword: 'abc' })?.at(-1)).toBe(
    'old_password_is_equal_to_new',
  );
});

test('a birthday is old enough from the day itself', () => {
  jest.useFakeTimers({ now: Date.UTC(2026, 2, 1, 12) });
  expect(check('birthday', '2008-03-01')).toBeUndefined();
  expect(check('birthday', '2008-03-02')).toEqual(['birthday_too_small']);
  expect(check('birthday', '')).toEqual(['birthday_too_small']);
  jest.useRealTimers();
});
