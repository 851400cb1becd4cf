import { member } from '../auth/sessions.ts';
import type { Account, Area, Call, Verification } from '../brokerage.ts';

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

/** What is known of a member once the name is. */
const known = (call: Call, person: string, company = person) => {
  const { name, isCompany } = member(call);
  return name && (isCompany ? company : person);
};

const serial = (call: Call) => call.brokerage.accounts.indexOf(member(call)) + 1;
const phoneOf = (call: Call) => known(call, String(912_345_670 + serial(call)));

export const identities: Area = {
  SimpleUser: {
    fullName: (_, call) => member(call).name,
    birthday: (_, call) => known(call, '1990-04-12', '2015-06-01'),
    gender: (_, call) => known(call, serial(call) % 2 ? 'F' : 'M', 'C'),
    nationality: (_, call) => known(call, 'TW'),
    identityType: (_, call) => known(call, 'TAIWAN_ID', 'TAX_ID'),
    identityNumber: (_, call) => known(call, 'A123456789', '12345675'),
    arcNumber: () => '',
    phoneCountryCode: (_, call) => known(call, '886'),
    phoneNumber: (_, call) => phoneOf(call),
    phone: (_, call) => phoneOf(call) && `886${phoneOf(call)}`,
    kyc: (_, call) => kycOf(member(call)),
    anyKycRejected: (_, call) => member(call).verification === 'rejected',
    kycRejected: (_, call) => ({
      ...forDocuments('', null),
      bankAccount: null,
      photoId: member(call).verification === 'rejected' ? 'The photo is blurred.' : null,
    }),
    dittoIsClear: (_, call) => ({
      ...forDocuments('', true),
      photoId: member(call).verification !== 'rejected',
    }),
    withdrawalBankAccount: (_, call) => bankAccountOf(member(call), 'TWD'),
    usdBankAccount: (_, call) => bankAccountOf(member(call), 'USD'),
    lineBankAccount(_, call) {
      const { banks, name } = member(call);
      return banks.includes('LINE') ? { bankAccountName: name } : null;
    },
  },
  set: {
    verification: (account, state: Verification) => (account.verification = state),
  },
  buttons: {
    'Review documents': { verification: 'verifying' },
    'Reject documents': { verification: 'rejected' },
    'Approve documents': { verification: 'verified' },
  },
};
