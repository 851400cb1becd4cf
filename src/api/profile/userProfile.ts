import { DEFAULT_CARRIER_TYPE } from './choices';
import type { SimpleUser } from './documents';
import {
  BANK_ACCOUNT_STATUS,
  getBankAccountStatus,
  getVerifyStatus,
  isSubmitted,
  KYC_STATE,
  VERIFY_STATUS,
  type VerifyStatus,
} from './verification';

/** What stands for a profile that has not come, and for whatever a profile lacks. */
const EMPTY = {
  sn: '',
  avatarUrl: '',
  nationality: '',
  identityType: '',
  identityNumber: '',
  arcNumber: '',
  fullName: '',
  birthday: '',
  gender: '',
  phone: '',
  phoneNumber: '',
  phoneCountryCode: '',
  email: '',
  accountLevel: 0,
  twoFactorType: 'NOT_ACTIVATED',
  anyKycRejected: false,
};

const NO_INVOICE = {
  carrierType: DEFAULT_CARRIER_TYPE,
  phoneBarcode: '',
  npoCode: '',
  employerId: '',
};

type Known<Fields> = { [Field in keyof Fields]?: NonNullable<Fields[Field]> };

/** The fields that the server has filled. */
const known = <Fields extends object>(fields: Fields | null | undefined) =>
  Object.fromEntries(
    Object.entries(fields ?? {}).filter(([, value]) => value !== null),
  ) as Known<Fields>;

const BASIC_INFO = [
  'fullName',
  'birthday',
  'gender',
  'nationality',
  'identityNumber',
  'identityType',
] as const;

export const hasBasicInfo = (user: Known<Pick<SimpleUser, (typeof BASIC_INFO)[number]>>) =>
  BASIC_INFO.every((field) => user[field]);

export const hasSecondFactor = (twoFactorType: string | null | undefined) =>
  twoFactorType === 'SMS' || twoFactorType === 'APP';

/** The member for screens: every text and record is there, and what follows from several fields is worked out. */
function toUser(simpleUser: SimpleUser | null | undefined, isActivated: boolean | null) {
  const user = { ...EMPTY, ...known(simpleUser) };
  const withdrawalBankAccount = known(user.withdrawalBankAccount);
  const { status } = withdrawalBankAccount;
  const canEditBank =
    hasBasicInfo(user) &&
    hasSecondFactor(user.twoFactorType) &&
    status !== BANK_ACCOUNT_STATUS.PROCESSING;
  return {
    ...user,
    identityType: user.identityType.toUpperCase(),
    isActivated: isActivated || user.isActivated,
    isCorporate: user.gender === 'C',
    kyc: known(user.kyc),
    kycRejected: known(user.kycRejected),
    dittoIsClear: known(user.dittoIsClear),
    withdrawalBankAccount,
    usdBankAccount: known(user.usdBankAccount),
    invoice: { ...NO_INVOICE, ...known(user.invoice) },
    canEditBank,
    canEditBankInSignUpFlow: canEditBank && status !== BANK_ACCOUNT_STATUS.VERIFIED,
  };
}

export type User = ReturnType<typeof toUser>;

const DOCUMENTS = ['photoId', 'photoIdBack', 'selfieWithId', 'secondaryId'] as const;

function toStatus(user: User) {
  const { kyc, kycRejected, withdrawalBankAccount } = user;
  const isKycVerifying = kyc.kycState === KYC_STATE.VERIFYING;
  const documents = DOCUMENTS.map((name) => [
    name,
    getVerifyStatus({
      isApproved: kyc[`${name}Approved`],
      isKycVerifying,
      rejectedReason: kycRejected[name],
      isSubmitted: kyc[`${name}Submitted`],
    }),
  ]);
  return {
    validPhone: user.phoneNumber ? VERIFY_STATUS.VERIFIED : VERIFY_STATUS.UNVERIFIED,
    basicInfo: getVerifyStatus({
      isApproved: kyc.profileVerified,
      isKycVerifying: isKycVerifying || kyc.kycState === KYC_STATE.PROFILE_VERIFYING,
      isSubmitted: hasBasicInfo(user),
    }),
    ...(Object.fromEntries(documents) as Record<(typeof DOCUMENTS)[number], VerifyStatus>),
    bankAccount: getBankAccountStatus(withdrawalBankAccount.status),
  };
}

type Item = keyof ReturnType<typeof toStatus>;

/** The member, the state of each item of the verification, and which of them the member has done. */
export function processData(
  simpleUser: SimpleUser | null | undefined,
  isActivated: boolean | null = null,
) {
  const user = toUser(simpleUser, isActivated);
  const status = toStatus(user);
  const submitted = Object.entries(status).map(([item, value]) => [item, isSubmitted(value)]);
  const validTaiwanPhone = user.phoneCountryCode === '886';
  return {
    user,
    status: { ...status, validTaiwanPhone },
    itemSubmitted: {
      ...(Object.fromEntries(submitted) as Record<Item, boolean>),
      validTaiwanPhone,
    },
  };
}

export type UserProfileData = ReturnType<typeof processData>;
