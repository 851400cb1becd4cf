import { processData } from '@/api/profile/userProfile';
import { defaults } from '@/api/records/records';
import { sectionsFor } from './rows';

jest.mock('@/device/push', () => ({}));

const icons = (isAuth: boolean, profile: object = {}, settings: object = {}) =>
  sectionsFor({
    isAuth,
    user: processData(profile as never).user,
    isLoading: false,
    preference: { ...defaults.preference, ...settings },
    getStatus: () => 'OPEN',
    version: '1',
  })
    .flatMap(({ data }) => data.map(({ icon }) => icon.replace('pref-', '')))
    .filter((icon) => !/facebook|line|blog|youtube|contact|faq|feedback|otc|about/.test(icon))
    .join(' ');

const GENERAL = 'nav-lending language';
const MONEY = 'fees payment-methods';

test.each([
  ['a visitor', false, {}, `${GENERAL} notification fees`],
  [
    'somebody without a confirmed address',
    true,
    {},
    `${GENERAL} notification icon-ticket ${MONEY} auto-logout passcode`,
  ],
  [
    'a member without a level',
    true,
    { isActivated: true },
    `${GENERAL} invoice notification icon-ticket ${MONEY} auto-logout passcode 2fa password`,
  ],
  [
    'a company',
    true,
    { isActivated: true, accountLevel: 1, gender: 'C' },
    `${GENERAL} notification icon-ticket ${MONEY} auto-logout passcode 2fa password api`,
  ],
])('%s sees what can be set', (_, isAuth, profile, expected) => {
  expect(icons(isAuth, profile)).toBe(expected);
});

test('a finger opens the app only where the device can read one', () => {
  expect(icons(true, {}, { supportBiometrics: true })).toContain('passcode touchid');
});
