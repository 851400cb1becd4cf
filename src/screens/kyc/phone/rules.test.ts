import { isCurrent, withKey } from './rules';

test('the keypad takes fifteen digits, and takes them back', () => {
  const typed = '0'.repeat(15);
  expect([withKey(typed, '1'), withKey(typed, 'delete'), withKey(typed, 'clear')]).toEqual([
    typed,
    typed.slice(1),
    '',
  ]);
});

test.each([
  ['886', '912345678', true],
  ['81', '912345678', false],
  ['886', '912345679', false],
])('+%s %s is the current number: %s', (dialCode, number, expected) => {
  const user = { phoneCountryCode: '886', phoneNumber: '0912345678' };
  expect(isCurrent(user, dialCode, number)).toBe(expected);
});
