import type { UserProfileData } from '@/api/profile';

/** The steps to a verified account, in their order. The numbers stand in addresses and in the keys of texts. */
export const LV2_PROGRESS = {
  PHONE: 0,
  INFO: 1,
  PHOTO_ID: 2,
  PHOTO_ID_BACK: 3,
  SELFIE_WITH_ID: 4,
  SECONDARY_ID: 5,
  BANK: 6,
} as const;

/** What each step but the last one, which is for level 2, adds to the profile. */
export const LEVEL_1 = [
  'validPhone',
  'basicInfo',
  'photoId',
  'photoIdBack',
  'selfieWithId',
  'secondaryId',
] as const;

/** They tell which steps are done. Without them, members would be asked again for what they have sent. */
export const STEPS_NEED = ['kyc', 'kycRejected'] as const;

export type Progress = UserProfileData<(typeof STEPS_NEED)[number]>;

export type Done = Record<(typeof LEVEL_1)[number], boolean>;

/** What the server says of an upload: which document it counts as. */
export type Submitted = {
  photoIdSubmitted?: boolean | null;
  photoIdBackSubmitted?: boolean | null;
  selfieWithIdSubmitted?: boolean | null;
  secondaryIdSubmitted?: boolean | null;
};

/**
 * What a member has done for level 1, along with an upload that the profile doesn't know of yet. A company has no phone
 * number to confirm, and a confirmation by phone stands in for the selfie.
 */
export function doneBy(
  { user, itemSubmitted }: Pick<Progress, 'user' | 'itemSubmitted'>,
  submitted: Submitted = {},
): Done {
  return {
    validPhone: itemSubmitted.validPhone || user.isCorporate,
    basicInfo: itemSubmitted.basicInfo,
    photoId: itemSubmitted.photoId || submitted.photoIdSubmitted === true,
    photoIdBack: itemSubmitted.photoIdBack || submitted.photoIdBackSubmitted === true,
    selfieWithId:
      itemSubmitted.selfieWithId ||
      submitted.selfieWithIdSubmitted === true ||
      user.kyc.phoneContactApproved === true,
    secondaryId: itemSubmitted.secondaryId || submitted.secondaryIdSubmitted === true,
  };
}

export const isComplete = (done: Done) => LEVEL_1.every((item) => done[item]);

/** The number of the first step that is missing: the bank account's when level 1 is complete. */
export const getSubmissionStage = (done: Done) =>
  isComplete(done) ? LV2_PROGRESS.BANK : LEVEL_1.findIndex((item) => !done[item]);

/** What the server says of each kind of document. */
const FLAGS = {
  PHOTO_ID: 'photoIdSubmitted',
  PHOTO_ID_BACK: 'photoIdBackSubmitted',
  SELFIE_WITH_ID: 'selfieWithIdSubmitted',
  SECONDARY_ID: 'secondaryIdSubmitted',
} as const;

type Kind = keyof typeof FLAGS;

/** The number of the step that an upload was. The server may tell of earlier ones, too: then it is what was sent. */
export function getSubmissionAction(submitted: Submitted, sent = '') {
  const own = sent in FLAGS ? (sent as Kind) : 'SECONDARY_ID';
  const kind = [own, ...(Object.keys(FLAGS) as Kind[])].find((each) => submitted[FLAGS[each]]);
  return kind && LV2_PROGRESS[kind];
}
