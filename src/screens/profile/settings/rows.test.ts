import { processData } from '@/api/profile/userProfile';
import { defaults } from '@/api/records/records';
import { keyOf, sectionsFor } from './rows';

jest.mock('@/device/push', () => ({}));

const rows = (isAuth: boolean, profile: object = {}, settings: object = {}) =>
  sectionsFor({
    isAuth,
    user: processData(profile as never).user,
    isLoading: false,
    preference: { ...defaults.preference, ...settings },
    getStatus: () => 'OPEN',
    version: '1',
  })
    .flatMap(({ data }) => data.map((row) => keyOf(row).replace(/^\w+:/, '')))
    .filter((row) => !/Facebook|LINE|Blog|YouTube|contact|faq|feedback|otc|nav/.test(row))
    .join(' ');

const GENERAL = 'fiatCurrency language';
const MONEY = 'fees_and_limits payment_methods';

test.each([
  ['a visitor', false, {}, `${GENERAL} notification fees_and_limits`],
  [
    'somebody without a confirmed address',
    true,
    {},
    `${GENERAL} notification redemption ${MONEY} auto_logout passcode`,
  ],
  [
    'a member without a level',
    true,
    { isActivated: true },
    `${GENERAL} invoice notification redemption ${MONEY} auto_logout passcode two_factor change_password`,
  ],
  [
    'a company',
    true,
    { isActivated: true, accountLevel: 1, gender: 'C' },
    `${GENERAL} notification redemption ${MONEY} auto_logout passcode two_factor change_password api`,
  ],
])('%s sees what can be set', (_, isAuth, profile, expected) => {
  expect(rows(isAuth, profile)).toBe(expected);
});

test('a finger opens the app only where the device can read one', () => {
  expect(rows(true, {}, { supportBiometrics: true })).toContain('passcode unlock_with');
});
