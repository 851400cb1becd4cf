import { KYC_STATE, maskedPhone, VERIFY_STATUS, type UserProfileData } from '@/api/profile';
import type { Translate } from '@/services/i18n';
import { holderOf, KYC_DOCUMENTS, documentOf, type KycDocumentName } from '../kycDocuments';
import type { Progress } from '../steps';

/** An item of a member level, as the list shows it. */
export type Item = {
  name: 'email' | 'phone' | 'identity' | KycDocumentName | 'taiwanPhone' | 'bank';
  isDone: boolean;
  title: string;
  detail?: string;
  /** Why our staff refused it; in place of the detail. */
  reason?: string;
  value: string;
  /** Whether the value says that something is left to do. */
  isOpen?: boolean;
  /** Whether the photo's text was found blurred. */
  isBlurred?: boolean;
  isPlain?: boolean;
};

const documents = Object.keys(KYC_DOCUMENTS) as KycDocumentName[];

function documentItem(
  name: KycDocumentName,
  { user, status, itemSubmitted }: Progress,
  t: Translate,
  hasClarityCheck: boolean,
): Item {
  const { title, detail } = documentOf(name, user);
  const isByPhone = name === 'selfieWithId' && user.kyc.phoneContactApproved === true;
  const state = isByPhone ? VERIFY_STATUS.VERIFIED : status[name];
  const isDone = state === VERIFY_STATUS.VERIFIED;
  return {
    name,
    isDone,
    title: t(title),
    detail: detail && t(detail),
    // A company hears of it from our staff.
    reason: isDone || user.isCorporate ? undefined : user.kycRejected[name],
    value: t(state),
    isOpen: !isDone && !itemSubmitted[name],
    isBlurred:
      hasClarityCheck &&
      holderOf(user) === 'citizen' &&
      (state === VERIFY_STATUS.SUBMITTED || state === VERIFY_STATUS.VERIFYING) &&
      user.dittoIsClear?.[name] === false,
    isPlain: isDone,
  };
}

/** What level 1 takes: depositing and withdrawing coins. Photos may have been checked for blurred texts. */
export function levelOne(profile: Progress, t: Translate, hasClarityCheck: boolean): Item[] {
  const { user, status, itemSubmitted } = profile;
  const phone: Item = {
    name: 'phone',
    isDone: user.phone !== '',
    title: t('member_type:feature_phone'),
    value: maskedPhone(user.phone) || t('unverified'),
    isOpen: user.phone === '',
  };
  return [
    {
      name: 'email',
      isDone: user.email !== '',
      title: t('member_type:feature_email'),
      value: user.email,
      isPlain: true,
    },
    ...(user.isCorporate ? [] : [phone]),
    {
      name: 'identity',
      isDone: user.kyc.profileVerified === true,
      title: t(
        user.isCorporate
          ? 'member_type:feature_corporate_info'
          : 'member_type:feature_identity_info',
      ),
      value: t(status.basicInfo),
      isOpen: !itemSubmitted.basicInfo,
    },
    // Which documents they are follows from the identity.
    ...(user.identityType
      ? documents.map((name) => documentItem(name, profile, t, hasClarityCheck))
      : []),
  ];
}

/** What level 2 takes on top of that: trading. */
export function levelTwo(
  profile: Progress & UserProfileData<'withdrawalBankAccount'>,
  t: Translate,
): Item[] {
  const { user, status, itemSubmitted } = profile;
  const isLocal = status.validTaiwanPhone;
  const phone: Item = {
    name: 'taiwanPhone',
    isDone: isLocal,
    title: t('member_type:is_valid_taiwan_phone'),
    value: t(isLocal ? 'member_type:valid_taiwan_phone' : 'member_type:invalid_taiwan_phone'),
    isOpen: !isLocal,
    isPlain: isLocal,
  };
  const bank: Item = {
    name: 'bank',
    isDone: status.bankAccount === VERIFY_STATUS.VERIFIED,
    title: t(
      user.isCorporate
        ? 'member_type:corporate_bank_verification'
        : 'member_type:feature_bank_verification',
    ),
    detail: user.isCorporate ? undefined : t('member_type:feature_bank_verification_desc'),
    reason: user.isCorporate ? undefined : user.kycRejected.bankAccount,
    value: t(status.bankAccount),
    isOpen: !itemSubmitted.bankAccount,
  };
  return [...(user.isCorporate ? [] : [phone]), ...(user.identityType ? [bank] : [])];
}

/** Whether the member has yet to hear that nothing is looked at before everything is there. */
export const needsFieldsNote = ({ user: { kyc } }: Progress) =>
  ![KYC_STATE.VERIFIED, KYC_STATE.VERIFYING, KYC_STATE.PROFILE_VERIFYING].some(
    (state) => state === kyc.kycState,
  );
