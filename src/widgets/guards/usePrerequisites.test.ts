import { Alert } from 'kestrova-native-ui';
import { graphQLClient } from '@/api/client/client';
import { defaults, setRecords, updateRecord } from '@/api/records/records';
import { NavigationService } from '@/services/navigation';
import type { GuardName } from './guards';
import { checkPrerequisites } from './usePrerequisites';

jest.mock('@/api/client/client', () => ({ graphQLClient: { query: jest.fn() } }));
jest.mock('@/services/analytics', () => ({}));
jest.mock('@/services/errorReports', () => ({}));
jest.mock('@/services/i18n', () => ({ translate: (key: string) => key }));

const query = jest.mocked(graphQLClient.query);
const steps: string[] = [];

beforeEach(() => {
  steps.length = 0;
  setRecords(defaults);
  query.mockReset().mockRejectedValue(new Error('offline'));
  jest.spyOn(NavigationService.navigationRef, 'getState').mockReturnValue(undefined as never);
  jest.spyOn(NavigationService, 'dismissAll').mockImplementation(() => {});
  jest.spyOn(NavigationService, 'navigate').mockImplementation((name, given) => {
    steps.push((given as { screen?: string } | undefined)?.screen ?? name);
  });
  jest.spyOn(Alert, 'alert').mockImplementation((_, message) => void steps.push(message!));
});

const signIn = (isActivated: boolean | null = true) =>
  updateRecord('auth', { accessToken: 'key:secret', isActivated });

const serve = (simpleUser: object, pendingBuyOrder: object | null = null) =>
  query.mockResolvedValue({ data: { me: { simpleUser, pendingBuyOrder } } });

test('a visitor is led to the sign-in alone, and nothing is asked about them', async () => {
  await checkPrerequisites(['MustSignedIn', 'MustActivateAccount', 'CanTrade', 'NoPendingOrder']);
  expect(steps).toEqual(['SignIn', 'error:not_signed_in']);
  expect(query).not.toHaveBeenCalled();
});

test('a guard that gets no answer is left out, the others count', async () => {
  signIn();
  await checkPrerequisites(['CanTrade', 'MustNotSignedIn']);
  expect(steps).toEqual(['error:already_signed_in']);
});

test('an account that was activated elsewhere passes', async () => {
  signIn(false);
  serve({ isActivated: true });
  await checkPrerequisites(['MustSignedIn', 'MustActivateAccount']);
  expect(steps).toEqual([]);
});

const approved = {
  photoIdApproved: true,
  photoIdBackApproved: true,
  selfieWithIdApproved: true,
  secondaryIdApproved: true,
};

test.each<[GuardName, string, object, boolean]>([
  [
    'KYCFileNotApproved',
    'one document missing',
    { kyc: { ...approved, photoIdApproved: null } },
    true,
  ],
  ['KYCFileNotApproved', 'every document approved', { kyc: approved }, false],
  ['PhotoOrSecondaryIdIsNotApproved', 'one of both', { kyc: { photoIdApproved: true } }, true],
  ['PhotoOrSecondaryIdIsNotApproved', 'both', { kyc: approved }, false],
  ['ProfileIsNotVerified', 'verified data', { kyc: { profileVerified: true } }, false],
  ['MFAIsSetUp', 'no second factor', { twoFactorType: 'NOT_ACTIVATED' }, false],
  [
    'BankAccountIsSubmitted',
    'a refused account',
    { withdrawalBankAccount: { status: 'REJECTED' } },
    true,
  ],
  [
    'BankAccountIsSubmitted',
    'no account',
    { withdrawalBankAccount: { status: 'UNVERIFIED' } },
    false,
  ],
  ['CanReceiveAndSend', 'level 1', { accountLevel: 1 }, true],
  ['CanTrade', 'level 1', { accountLevel: 1 }, false],
  [
    'CanTradeOrIsLv1Employee',
    'staff at level 1',
    { accountLevel: 1, email: 'a@kestrova.example' },
    true,
  ],
  ['CanTradeOrIsLv1Employee', 'others', { accountLevel: 1, email: 'a@notkestrova.example' }, false],
])('%s with %s', async (name, _, simpleUser, passes) => {
  signIn();
  serve(simpleUser);
  await checkPrerequisites([name]);
  expect(steps).toHaveLength(passes ? 0 : 2);
});

test('a pending order stands in the way', async () => {
  signIn();
  serve({}, { id: '1' });
  await checkPrerequisites(['NoPendingOrder']);
  expect(steps).toEqual(['MemberType', 'error:has_pending_order']);
});
