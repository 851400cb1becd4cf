/*
 * Builds the personal record of an account and holds what its documents may be and why one is
 * refused. A record starts from a fixed set of data chosen by the account's kind, with exceptions
 * by e-mail address laid over it. The other files of this folder change that record in place and
 * ask for it again later, so it is shared state and not a copy.
 */
import { kept, Refusal, type Account, type Text } from '../brokerage.ts';

/**
 * The type below and the loops in review.ts both follow this list; a new name also needs an entry
 * in personOf and in REASONS.
 */
export const DOCUMENTS = ['photoId', 'photoIdBack', 'selfieWithId', 'secondaryId'] as const;
export type Document = (typeof DOCUMENTS)[number];

interface Submission {
  state: 'missing' | 'submitted' | 'approved' | 'rejected';
  isClear: boolean;
}

/** What a member has told and shown of themselves. The name is the account's own. */
export interface Person {
  birthday: string;
  gender: string;
  nationality: string;
  identityType: string;
  identityNumber: string;
  arcNumber: string;
  isVerified: boolean;
  phone?: { countryCode: string; number: string };
  submissions: Record<Document, Submission>;
  secondaryIdType: string | null;
}

const CITIZEN = {
  birthday: '1990-04-12',
  gender: 'F',
  nationality: 'TW',
  identityType: 'taiwan_id',
  identityNumber: 'A223456781',
  arcNumber: '',
};
const COMPANY = {
  ...CITIZEN,
  birthday: '2015-06-01',
  gender: 'C',
  identityType: 'tax_id',
  identityNumber: '12345675',
};
const NOBODY = {
  birthday: '',
  gender: '',
  nationality: '',
  identityType: '',
  identityNumber: '',
  arcNumber: '',
};

/** Where those accounts stand whose verification is neither before its beginning nor at its end. */
const ON_THEIR_WAY: Record<
  string,
  Partial<Omit<Person, 'submissions'> & { submissions: Partial<Person['submissions']> }>
> = {
  'midway@example.com': {
    submissions: {
      photoId: { state: 'submitted', isClear: true },
      photoIdBack: { state: 'rejected', isClear: true },
      selfieWithId: { state: 'submitted', isClear: false },
    },
  },
  'foreigner@example.com': {
    nationality: 'JP',
    identityType: 'passport',
    identityNumber: 'TR1234567',
    arcNumber: 'FA12345689',
  },
};

/**
 * Reads the account only when the record is made, so isVerified must be set by hand afterwards, as
 * approve does.
 */
export const personOf = kept((account: Account): Person => {
  const { email, name, isCompany, verification } = account;
  const isVerified = verification === 'verified';
  // A function, so that each document gets an object of its own; with a shared one, approving the
  // front would approve all four.
  const submission = (): Submission => ({
    state: isVerified ? 'approved' : 'missing',
    isClear: true,
  });
  const { submissions, ...data } = ON_THEIR_WAY[email] ?? {};
  return {
    ...(isCompany ? COMPANY : name ? CITIZEN : NOBODY),
    isVerified,
    secondaryIdType: isVerified && !isCompany ? 'HEALTH_ID_CARD' : null,
    ...data,
    submissions: {
      photoId: submission(),
      photoIdBack: submission(),
      selfieWithId: submission(),
      secondaryId: submission(),
      ...submissions,
    },
  };
});

/** Why our staff refuse something. */
export const REASONS: Record<Document | 'bankAccount', Text> = {
  photoId: { en: 'The edges of the card are cut off.', 'zh-TW': '證件邊緣不完整。' },
  photoIdBack: { en: 'The card’s address is covered.', 'zh-TW': '證件地址被遮住。' },
  selfieWithId: { en: 'The ID can’t be read.', 'zh-TW': '無法辨識證件內容。' },
  secondaryId: { en: 'The document has expired.', 'zh-TW': '證件已過期。' },
  bankAccount: { en: 'The account is in another name.', 'zh-TW': '帳戶戶名與會員姓名不符。' },
};

export function demand(holds: unknown, en: string, zh: string) {
  if (!holds) throw new Refusal(6001, en, zh);
}
