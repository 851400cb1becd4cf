import { DEFAULT_CARRIER_TYPE } from './choices';
import type { SimpleUser } from './operations';
import type { Member, Part } from './member';
import {
  BANK_ACCOUNT_STATUS,
  getBankAccountStatus,
  getVerifyStatus,
  isSubmitted,
  KYC_STATE,
  VERIFY_STATUS,
  type VerifyStatus,
} from './verification';

/** Defaults for a profile that hasn't come yet, and for fields that are null. */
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

/** The member for screens: without nulls, and with what follows from several fields. */
function toUser(member: Member | null | undefined, isActivated: boolean | null) {
  const user = { ...EMPTY, ...known(member) };
  /** Undefined while it isn't known; empty when there is none. */
  const part = <Fields extends object>(fields: Fields | null | undefined) =>
    member === null || fields !== undefined ? known(fields) : undefined;
  const withdrawalBankAccount = part(member?.withdrawalBankAccount);
  const invoice = part(member?.invoice);
  const canEditBank =
    hasBasicInfo(user) &&
    hasSecondFactor(user.twoFactorType) &&
    withdrawalBankAccount !== undefined &&
    withdrawalBankAccount.status !== BANK_ACCOUNT_STATUS.PROCESSING;
  return {
    ...user,
    /** Undefined while it isn't known; empty when there is none. */
    avatarNftSn: member?.avatarNftSn === null ? '' : member?.avatarNftSn,
    identityType: user.identityType.toUpperCase(),
    isActivated: isActivated || user.isActivated,
    isCorporate: user.gender === 'C',
    kyc: part(member?.kyc),
    kycRejected: part(member?.kycRejected),
    dittoIsClear: part(member?.dittoIsClear),
    withdrawalBankAccount,
    usdBankAccount: part(member?.usdBankAccount),
    lineBankAccount: part(member?.lineBankAccount),
    invoice: invoice && { ...NO_INVOICE, ...invoice },
    canEditBank,
    canEditBankInSignUpFlow:
      canEditBank && withdrawalBankAccount.status !== BANK_ACCOUNT_STATUS.VERIFIED,
  };
}

type Everything = ReturnType<typeof toUser>;

/** A `User<'kyc'>` is sure to have that part; any other may be undefined. */
export type User<Needed extends Part = never> = Everything & {
  [Name in Needed]: NonNullable<Everything[Name]>;
};

const DOCUMENTS = ['photoId', 'photoIdBack', 'selfieWithId', 'secondaryId'] as const;

function toStatus(user: User) {
  const { kyc = {}, kycRejected = {}, withdrawalBankAccount } = user;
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
    bankAccount: getBankAccountStatus(withdrawalBankAccount?.status),
  };
}

type Item = keyof ReturnType<typeof toStatus>;

/** The member (null is nobody), the state of each item of the verification, and which of them the member has done. */
export function processData(member: Member | null | undefined, isActivated: boolean | null = null) {
  const user: User = toUser(member, isActivated);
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

/** A status that follows from an unknown part is "unverified": whoever reads it has to list that part in `needs`. */
export type UserProfileData<Needed extends Part = never> = ReturnType<typeof processData> & {
  user: User<Needed>;
};

export type ProfileOptions<Needed extends Part = never> = {
  skipCache?: boolean;
  /** The parts that the caller can't do without. */
  needs?: readonly Needed[];
};

export const hasParts = <Needed extends Part>(
  profile: UserProfileData,
  needs: readonly Needed[],
): profile is UserProfileData<Needed> => needs.every((part) => profile.user[part] !== undefined);
