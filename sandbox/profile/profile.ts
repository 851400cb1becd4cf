import { member, visitor } from '../auth/sessions.ts';
import type { Account, Area, Verification } from '../brokerage.ts';

/** The documents that a person's identity is verified with. */
const DOCUMENTS = ['photoId', 'photoIdBack', 'selfieWithId', 'secondaryId'];

const forDocuments = <Value>(suffix: string, value: Value) =>
  Object.fromEntries(DOCUMENTS.map((document) => [document + suffix, value]));

function kycOf({ verification, isCompany }: Account) {
  const isApproved = verification === 'verified';
  return {
    kycState: verification,
    secondaryIdType: verification === 'unverified' || isCompany ? null : 'HEALTH_ID_CARD',
    profileVerified: isApproved,
    phoneContactApproved: false,
    ...forDocuments('Approved', isApproved),
    ...forDocuments('Submitted', verification !== 'unverified'),
  };
}

/** The member's account at a bank; every field is there, and empty, before one is bound. */
function bankAccountOf(account: Account, currency: 'TWD' | 'USD') {
  const isBound = account.banks.includes(currency);
  const bound = (value: string) => (isBound ? value : '');
  return {
    status: isBound ? 'VERIFIED' : 'UNVERIFIED',
    bankCode: bound('997'),
    bankName: bound('晨星商業銀行'),
    bankBranchCode: bound('0123'),
    bankBranchName: bound('信義分行'),
    bankAccountNumber: bound(currency === 'TWD' ? '01230456789012' : '01230987654321'),
    bankAccountName: bound(account.name),
    intraBank: false,
  };
}

function profileOf(account: Account, serial: number) {
  const { level, isCompany, secondFactor, verification, name } = account;
  const known = (value: string) => (name ? value : '');
  return {
    id: `member-${serial}`,
    sn: String(100_000 + serial),
    email: account.email,
    avatarUrl: '',
    avatarNftSn: '',
    fullName: name,
    birthday: known(isCompany ? '2015-06-01' : '1990-04-12'),
    gender: isCompany ? 'C' : known(serial % 2 ? 'F' : 'M'),
    nationality: known('TW'),
    identityType: known(isCompany ? 'TAX_ID' : 'TAIWAN_ID'),
    identityNumber: known(isCompany ? '12345675' : 'A123456789'),
    arcNumber: '',
    phoneCountryCode: known('886'),
    phoneNumber: known(`91234567${serial}`),
    phone: known(`88691234567${serial}`),
    accountLevel: level,
    isActivated: account.isActivated,
    isLatestTOUAgreed: account.agreesToTerms,
    isZuvioAgent: account.isAgent,
    hasNft: false,
    twoFactorType: secondFactor,
    smsTwoFactorSetup: secondFactor !== 'NOT_ACTIVATED',
    appTwoFactorSetup: secondFactor === 'APP',
    kyc: kycOf(account),
    anyKycRejected: verification === 'rejected',
    kycRejected: {
      ...forDocuments('', null),
      bankAccount: null,
      photoId: verification === 'rejected' ? 'The photo is blurred.' : null,
    },
    dittoIsClear: { ...forDocuments('', true), photoId: verification !== 'rejected' },
    withdrawalBankAccount: bankAccountOf(account, 'TWD'),
    usdBankAccount: bankAccountOf(account, 'USD'),
    lineBankAccount: account.banks.includes('LINE') ? { bankAccountName: name } : null,
    invoice: { carrierType: 'UNSET', phoneBarcode: '', npoCode: '', employerId: '' },
  };
}

export const profile: Area = {
  Query: {
    me: (_: object, call) => (visitor(call) ? {} : null),
  },
  Mutation: {
    updateTOU: (_: object, call) => (member(call).agreesToTerms = true),
  },
  Me: {
    simpleUser(_: object, call) {
      const account = member(call);
      return profileOf(account, call.brokerage.accounts.indexOf(account) + 1);
    },
  },
  set: {
    level: (account, level: number) => (account.level = level),
    verification: (account, state: Verification) => (account.verification = state),
    terms: (account, agreed: boolean) => (account.agreesToTerms = agreed),
  },
};
