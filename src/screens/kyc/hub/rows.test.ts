import { processData } from '@/api/profile/userProfile';
import { levelOne, levelTwo, needsFieldsNote } from './rows';

const t = (key: string) => key.replace(/^.*:/, '');

const user = {
  email: 'a@example.com',
  fullName: 'Lin',
  birthday: '1990-01-02',
  gender: 'F',
  nationality: 'TW',
  identityNumber: 'A223456781',
  identityType: 'taiwan_id',
};
const profile = (fields: object) =>
  processData({
    ...user,
    kyc: {},
    kycRejected: {},
    withdrawalBankAccount: null,
    ...fields,
  } as never) as Parameters<typeof levelTwo>[0];
const titles = (fields: object) =>
  [...levelOne(profile(fields), t, true), ...levelTwo(profile(fields), t)].map(
    ({ title }) => title,
  );

test('the documents follow from who somebody is', () => {
  expect(titles({ identityType: '', gender: '' })).toEqual([
    'feature_email',
    'feature_phone',
    'feature_identity_info',
    'is_valid_taiwan_phone',
  ]);
  expect(titles({ identityType: 'passport', nationality: 'US' })).toEqual([
    'feature_email',
    'feature_phone',
    'feature_identity_info',
    'feature_arc',
    'feature_arc_back',
    'feature_selfie_with_id',
    'feature_passport',
    'is_valid_taiwan_phone',
    'feature_bank_verification',
  ]);
  expect(titles({ identityType: 'tax_id', gender: 'C' })).toEqual([
    'feature_email',
    'feature_corporate_info',
    'corporate_id_front',
    'corporate_id_back',
    'business_registration_form',
    'account_application_form',
    'corporate_bank_verification',
  ]);
});

const paper = (name: string, fields: object) => {
  const { value, reason, isOpen, isBlurred, isPlain } = levelOne(profile(fields), t, true).find(
    (item) => item.name === name,
  )!;
  return { value, reason, isOpen, isBlurred, isPlain };
};

test.each([
  [
    'refused',
    { kycRejected: { photoId: 'Cut off' }, kyc: { photoIdSubmitted: true } },
    { value: 'rejected', reason: 'Cut off', isOpen: true, isBlurred: false, isPlain: false },
  ],
  [
    'blurred',
    { dittoIsClear: { photoId: false }, kyc: { photoIdSubmitted: true } },
    { value: 'submitted', isOpen: false, isBlurred: true, isPlain: false },
  ],
  [
    'approved, though it was found blurred',
    { dittoIsClear: { photoId: false }, kyc: { photoIdApproved: true } },
    { value: 'verified', isOpen: false, isBlurred: false, isPlain: true },
  ],
])('an ID that is %s says so', (_, fields, expected) => {
  expect(paper('photoId', fields)).toEqual(expected);
});

test('a confirmation by phone stands in for a refused selfie', () => {
  const kyc = { phoneContactApproved: true };
  expect(paper('selfieWithId', { kyc, kycRejected: { selfieWithId: 'No ID' } })).toEqual({
    value: 'verified',
    isOpen: false,
    isBlurred: false,
    isPlain: true,
  });
});

test.each([
  ['unverified', true],
  ['rejected', true],
  ['profile_verifying', false],
  ['verified', false],
])('in the state %s the note shows: %s', (kycState, shows) => {
  expect(needsFieldsNote(profile({ kyc: { kycState } }))).toBe(shows);
});
