import { member } from '../auth/sessions.ts';
import { Refusal, type Account, type Area, type Call } from '../brokerage.ts';
import { bankAccountsOf } from './bankAccounts.ts';
import { demand, DOCUMENTS, personOf, REASONS, type Document } from './people.ts';
import { review } from './review.ts';

/** What each kind of upload proves. */
const PROVES: Record<string, Document> = {
  PHOTO_ID: 'photoId',
  ARC: 'photoId',
  PHOTO_ID_BACK: 'photoIdBack',
  SELFIE_WITH_ID: 'selfieWithId',
  PASSPORT: 'secondaryId',
  HEALTH_ID_CARD: 'secondaryId',
  DRIVERS_LICENSE: 'secondaryId',
  PHONE_BILL: 'secondaryId',
};

const MOST_BYTES = 10 * 1024 * 1024;

/** The beginnings of files, in Base64. */
const JPEG = /^data:image\/jpeg;base64,\/9j\//;
const PDF = /^data:application\/pdf;base64,JVBERi0/;

const ID = { taiwan_id: /^[A-Z][12]\d{8}$/i, passport: /^[A-Z0-9]+$/i };

const person = (call: Call) => personOf(member(call));

const forDocuments = <Value>(suffix: string, valueOf: (document: Document) => Value) =>
  Object.fromEntries(DOCUMENTS.map((document) => [document + suffix, valueOf(document)]));

const BEGINNER: Partial<Account> = {
  level: 0,
  secondFactor: 'NOT_ACTIVATED',
  verification: 'unverified',
  banks: [],
};

export const identities: Area = {
  accounts: [
    {
      ...BEGINNER,
      email: 'newcomer@example.com',
      shows: 'Confirmed the address, no more',
      name: '',
    },
    {
      ...BEGINNER,
      email: 'midway@example.com',
      shows: 'Verification midway: back refused, selfie blurred',
      name: '許雅筑',
      secondFactor: 'SMS',
      verification: 'rejected',
    },
    {
      ...BEGINNER,
      email: 'foreigner@example.com',
      shows: 'A foreigner with a Taiwan phone, no documents yet',
      name: 'Haruka Sato',
      secondFactor: 'SMS',
    },
    {
      ...BEGINNER,
      email: 'startup@example.com',
      shows: 'A company with an authenticator app, no documents yet',
      name: '曙光創意股份有限公司',
      isCompany: true,
      secondFactor: 'APP',
      totpSeed: 'JBSWY3DPEHPK3PXPJBSWY3DP',
    },
  ],
  Mutation: {
    updateUserProfile({ userProfileInput: { fullName, ...input } }, call) {
      const account = member(call);
      const known = person(call);
      demand(!known.isVerified, 'Your identity is already verified.', '您的身分已通過驗證。');
      demand(!account.isCompany, 'A company can’t become a person.', '公司戶無法變更為個人戶。');
      const isLocal = input.nationality === 'TW';
      demand(
        isLocal === (input.identityType === 'taiwan_id') &&
          ID[input.identityType as keyof typeof ID].test(input.identityNumber) &&
          isLocal === !input.arcNumber,
        'This ID number doesn’t fit the nationality.',
        '證件號碼與國籍不符。',
      );
      demand(
        !isLocal || known.identityNumber || (input.idMarkDate && input.idIssueArea),
        'Please tell when and where your ID was issued.',
        '請填寫身分證發證日期與地點。',
      );
      account.name = fullName;
      const { birthday, gender, nationality, identityType, identityNumber, arcNumber = '' } = input;
      Object.assign(known, {
        birthday,
        gender,
        nationality,
        identityType,
        identityNumber,
        arcNumber,
      });
      review(account);
      return {};
    },

    uploadKycFile({ kycFileInput: { type, image } }, call) {
      const account = member(call);
      const known = person(call);
      const document = PROVES[type];
      if (!document) throw new Refusal(400, `${type} is no document`);
      demand(
        (image.length * 3) / 4 < MOST_BYTES,
        'The file is larger than 10 MB.',
        '檔案大小超過 10 MB。',
      );
      demand(
        JPEG.test(image) || (account.isCompany && PDF.test(image)),
        'The file can’t be read.',
        '無法讀取檔案。',
      );
      demand(
        known.submissions[document].state !== 'approved',
        'This document is already verified.',
        '此證件已通過驗證。',
      );
      known.submissions[document] = { state: 'submitted', isClear: true };
      if (document === 'secondaryId' && !account.isCompany) known.secondaryIdType = type;
      if (account.verification === 'rejected') account.verification = 'unverified';
      review(account);
      return forDocuments('Submitted', (name) => name === document);
    },
  },
  SimpleUser: {
    fullName: (_, call) => member(call).name,
    birthday: (_, call) => person(call).birthday,
    gender: (_, call) => person(call).gender,
    nationality: (_, call) => person(call).nationality,
    identityType: (_, call) => person(call).identityType,
    identityNumber: (_, call) => person(call).identityNumber,
    arcNumber: (_, call) => person(call).arcNumber,
    kyc(_, call) {
      const { isVerified, submissions, secondaryIdType } = person(call);
      return {
        kycState: member(call).verification,
        secondaryIdType,
        profileVerified: isVerified,
        phoneContactApproved: false,
        ...forDocuments('Approved', (name) => submissions[name].state === 'approved'),
        ...forDocuments('Submitted', (name) => /submitted|approved/.test(submissions[name].state)),
      };
    },
    anyKycRejected: (_, call) =>
      DOCUMENTS.some((name) => person(call).submissions[name].state === 'rejected'),
    kycRejected(_, call) {
      const { submissions } = person(call);
      return {
        ...forDocuments('', (name) =>
          submissions[name].state === 'rejected' ? REASONS[name][call.language] : null,
        ),
        bankAccount:
          bankAccountsOf(member(call)).TWD.status === 'REJECTED'
            ? REASONS.bankAccount[call.language]
            : null,
      };
    },
    dittoIsClear: (_, call) => forDocuments('', (name) => person(call).submissions[name].isClear),
  },
};
