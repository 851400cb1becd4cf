import type { SimpleUser } from './operations';
import { processData } from './userProfile';

const user = (fields: object) => fields as SimpleUser;

const complete = {
  fullName: 'Lin',
  birthday: '1990-01-02',
  gender: 'F',
  nationality: 'TW',
  identityNumber: 'A223456789',
  identityType: 'taiwan_id',
};

test('nobody reads as a guest with nothing done', () => {
  const { user: guest, status, itemSubmitted } = processData(null);
  expect(guest).toMatchObject({ accountLevel: 0, twoFactorType: 'NOT_ACTIVATED', email: '' });
  expect(guest.invoice?.carrierType).toBe('UNSET');
  const { validTaiwanPhone, ...items } = status;
  expect([validTaiwanPhone, ...new Set(Object.values(items))]).toEqual([false, 'unverified']);
  expect(new Set(Object.values(itemSubmitted))).toEqual(new Set([false]));
});

test('what a profile lacks reads as empty', () => {
  const data = user({ email: null, accountLevel: null, kyc: null, invoice: { npoCode: null } });
  expect(processData(data).user).toMatchObject({
    email: '',
    accountLevel: 0,
    kyc: {},
    invoice: { npoCode: '' },
  });
});

test('nobody takes an unknown picture for none', () => {
  const pictures = [null, undefined, '7'].map((avatarNftSn) => user({ avatarNftSn }));
  expect(pictures.map((data) => processData(data).user.avatarNftSn)).toEqual(['', undefined, '7']);
});

test.each([
  [
    'photoIdApproved',
    { kyc: { photoIdApproved: true }, kycRejected: { photoId: 'x' } },
    'verified',
    true,
  ],
  [
    'verifying',
    { kyc: { kycState: 'verifying' }, kycRejected: { photoId: 'x' } },
    'verifying',
    true,
  ],
  [
    'rejected',
    { kyc: { photoIdSubmitted: true }, kycRejected: { photoId: '' } },
    'rejected',
    false,
  ],
  [
    'submitted',
    {
      kyc: { kycState: 'profile_verifying', photoIdSubmitted: true },
      kycRejected: { photoId: null },
    },
    'submitted',
    true,
  ],
  ['nothing', { kyc: {} }, 'unverified', false],
])('a photo ID with %s', (_, fields, status, isSubmitted) => {
  const data = processData(user(fields));
  expect([data.status.photoId, data.itemSubmitted.photoId]).toEqual([status, isSubmitted]);
});

test.each([
  ['profile_verifying', complete, 'verifying'],
  ['unverified', complete, 'submitted'],
  ['unverified', { ...complete, birthday: '' }, 'unverified'],
])('identity data in the state %s', (kycState, fields, status) => {
  expect(processData(user({ ...fields, kyc: { kycState } })).status.basicInfo).toBe(status);
});

test.each([
  ['PROCESSING', 'APP', 'verifying', false, false],
  ['VERIFIED', 'APP', 'verified', true, false],
  ['REJECTED', 'SMS', 'rejected', true, true],
  ['ENABLED', 'SMS', 'unverified', true, true],
  ['REJECTED', 'NOT_ACTIVATED', 'rejected', false, false],
])('a bank account that is %s, with the factor %s', (bank, twoFactorType, status, ...can) => {
  const withdrawalBankAccount = { status: bank };
  const data = processData(user({ ...complete, twoFactorType, withdrawalBankAccount }));
  const { canEditBank, canEditBankInSignUpFlow } = data.user;
  expect([data.status.bankAccount, canEditBank, canEditBankInSignUpFlow]).toEqual([status, ...can]);
});

test('the session or the profile may know that the account is activated', () => {
  expect(processData(user({ isActivated: false }), true).user.isActivated).toBe(true);
  expect(processData(user({ isActivated: true }), false).user.isActivated).toBe(true);
  expect(processData(user({ isActivated: false }), null).user.isActivated).toBe(false);
});
