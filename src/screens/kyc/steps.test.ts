import { processData } from '@/api/profile/userProfile';
import {
  doneBy,
  getSubmissionAction,
  getSubmissionStage,
  isComplete,
  type Progress,
} from './steps';

const documents = (...names: string[]) =>
  Object.fromEntries(names.map((name) => [`${name}Submitted`, true]));

const data = {
  fullName: 'Lin',
  birthday: '1990-01-02',
  gender: 'F',
  nationality: 'TW',
  identityNumber: 'A223456781',
  identityType: 'taiwan_id',
};
const company = { ...data, gender: 'C', identityType: 'tax_id' };
const phone = { phoneNumber: '912345678', phoneCountryCode: '886' };
const known = { ...data, ...phone };
const all = documents('photoId', 'photoIdBack', 'selfieWithId', 'secondaryId');

test.each([
  ['nothing', {}, {}, 0],
  ['a phone number', phone, {}, 1],
  ['data without a phone', data, {}, 0],
  ['data', known, {}, 2],
  ['data and the front just now', known, documents('photoId'), 3],
  ['both sides', { ...known, kyc: documents('photoId', 'photoIdBack') }, {}, 4],
  [
    'both sides and a confirmation by phone',
    { ...known, kyc: { ...documents('photoId', 'photoIdBack'), phoneContactApproved: true } },
    {},
    5,
  ],
  ['everything', { ...known, kyc: all }, {}, 6],
  ['a company that has no phone', company, {}, 2],
  ['a company with all its papers', { ...company, kyc: all }, {}, 6],
])('with %s, the next step is found', (_, user, submitted, stage) => {
  const done = doneBy(processData({ kyc: {}, ...user } as never) as Progress, submitted);
  expect([getSubmissionStage(done), isComplete(done)]).toEqual([stage, stage === 6]);
});

test('an upload is the step that was sent, whatever else counts already', () => {
  const all = documents('photoId', 'photoIdBack', 'secondaryId');
  expect(getSubmissionAction(all, 'PHOTO_ID_BACK')).toBe(3);
  expect(getSubmissionAction(all, 'PHONE_BILL')).toBe(5);
  expect(getSubmissionAction(documents('photoId'), 'ARC')).toBe(2);
  expect(getSubmissionAction({})).toBeUndefined();
});
