import { Alert } from 'kestrova-native-ui';
import { processData } from '@/api/profile/userProfile';
import { defaults, setRecords, updateRecord } from '@/api/records/records';
import { NavigationService } from '@/services/navigation';
import { handleEditPhone } from './handleEditPhone';
import { checkAccountLevel, goToMemberTypeScreen } from './memberLevel';

jest.mock('@/services/analytics', () => ({}));
jest.mock('@/services/errorReports', () => ({}));
jest.mock('@/services/i18n', () => ({ translate: (key: string) => key }));

const steps: unknown[] = [];

/** Every question is answered with its positive button. */
beforeEach(() => {
  steps.length = 0;
  setRecords(defaults);
  jest.spyOn(NavigationService, 'navigate').mockImplementation((name, given) => {
    const params = given as { screen?: string; params?: object } | undefined;
    steps.push(params?.screen ?? name, ...Object.values(params?.params ?? {}));
  });
  jest.spyOn(Alert, 'alert').mockImplementation((_, message) => void steps.push(message));
  jest.spyOn(Alert, 'confirm').mockImplementation((_, message, { positive }) => {
    steps.push(message);
    positive?.onPress?.();
  });
});

test.each([
  ['a visitor', {}, ['SignIn', undefined]],
  ['a member without a confirmed address', { isActivated: false }, ['EmailVerificationModal']],
  ['a member', { isActivated: true }, ['member_type:tier1_warning', 'MemberType']],
  ['a member of whom nothing is known yet', { isActivated: null }, []],
])('too low a level leads %s on', (_, auth, expected) => {
  const isMember = 'isActivated' in auth;
  updateRecord('auth', { accessToken: isMember ? 'key:secret' : '', ...auth });
  expect(checkAccountLevel(1, 2)).toBe(false);
  expect(steps).toEqual(expected);
});

test('a sufficient level leads nowhere', () => {
  expect(checkAccountLevel(2, 2)).toBe(true);
  expect(steps).toEqual([]);
});

test('a visitor who wants to be verified signs in first', () => {
  goToMemberTypeScreen();
  expect(steps).toEqual(['member_type:tier0_alert', 'SignIn', undefined]);
});

const PHONE_BILL = { secondaryIdType: 'PHONE_BILL' };

test.each([
  ['a pending order', { phone: '886912345678' }, true, ['error:has_pending_order']],
  ['no number yet', {}, false, ['PhoneVerification', false]],
  ['a company', { phone: '8862', gender: 'C' }, false, ['PhoneVerification', true]],
  [
    'a number',
    { phone: '886912345678' },
    false,
    ['preference:two_factor.change_2fa_warning', 'PhoneVerification', true],
  ],
  [
    'a number proved by its bill',
    { phone: '886912345678', kyc: PHONE_BILL },
    false,
    ['phone_verification:change_phone_warning', 'PhoneVerification', true],
  ],
])('changing the phone with %s', (_, user, hasPendingOrder, expected) => {
  handleEditPhone(processData(user as never).user, hasPendingOrder);
  expect(steps).toEqual(expected);
});
