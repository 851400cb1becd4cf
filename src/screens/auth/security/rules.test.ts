import { canOpenAuthenticator, formatSecret, methodsOf } from './rules';

const NONE = undefined;

test.each([
  ['NOT_ACTIVATED', false, false, false, { APP: 'setUp', SMS: 'setUp' }],
  ['SMS', true, false, false, { APP: 'setUp', SMS: NONE }],
  ['APP', false, true, false, { APP: NONE, SMS: 'setUp' }],
  ['SMS', true, true, false, { APP: 'switch', SMS: NONE }],
  ['APP', true, true, false, { APP: NONE, SMS: 'switch' }],
  ['NOT_ACTIVATED', true, true, false, { APP: NONE, SMS: NONE }],
  ['SMS', true, true, true, { APP: 'switch' }],
])(
  'with %s in force, SMS set up: %s, app: %s, company: %s',
  (twoFactorType, smsTwoFactorSetup, appTwoFactorSetup, isCorporate, actions) => {
    const factors = { twoFactorType, smsTwoFactorSetup, appTwoFactorSetup, isCorporate };
    const found = methodsOf(factors).map(({ method, action }) => [method, action]);
    expect(Object.fromEntries(found)).toEqual(actions);
  },
);

test('a key stands in groups of four', () => {
  expect(formatSecret('abcdefghij')).toBe('ABCD EFGH IJ');
});

test.each([
  ['ios', '14.8.1', true],
  ['ios', '15', false],
  ['ios', '26.1', false],
  ['android', 36, true],
])('on %s %s an authenticator can be opened: %s', (os, version, expected) => {
  expect(canOpenAuthenticator(os, version)).toBe(expected);
});
