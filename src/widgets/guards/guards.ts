import { BANK_ACCOUNT_STATUS, getPendingBuyOrder, getUser, isEmployee } from '@/api/profile';
import { hasBasicInfo, hasSecondFactor } from '@/api/profile/userProfile';
import { getAuth, getIsAuth } from '@/api/records/session';
import { NavigationService } from '@/app/services/navigation';
import type { TextKey } from '@/app/texts/texts';
import { openEmailVerificationModal } from './memberLevel';
import { signInAndReturn } from './signInAndReturn';
import { STAGE } from './stage';

type Guard = {
  passes: () => boolean | Promise<boolean>;
  /** Tells the user why the screen is not for them. */
  message: TextKey;
  /** Leads to where that can be changed. */
  action?: () => void;
};

const openMemberLevels = () => NavigationService.navigate('MemberTypeModal');

/** The approvals change on the server alone, without the app's doing. */
const getKYC = async () => (await getUser('network-only')).kyc;

/** What a screen may demand of its user before it can be used. */
export const GUARDS = {
  MustSignedIn: {
    passes: getIsAuth,
    message: 'error:not_signed_in',
    action: signInAndReturn,
  },
  MustNotSignedIn: {
    passes: () => !getIsAuth(),
    message: 'error:already_signed_in',
  },
  MustActivateAccount: {
    passes: async () =>
      getAuth().isActivated === true || (await getUser('network-only')).isActivated === true,
    message: 'member_type:guest_alert',
    action: openEmailVerificationModal,
  },
  KYCFileNotApproved: {
    passes: async () => {
      const kyc = await getKYC();
      return !(
        kyc.photoIdApproved &&
        kyc.photoIdBackApproved &&
        kyc.selfieWithIdApproved &&
        kyc.secondaryIdApproved
      );
    },
    message: 'error:secondary_id_verified',
    action: openMemberLevels,
  },
  PhotoIdIsApproved: {
    passes: async () => (await getKYC()).photoIdApproved === true,
    message: 'error:identity_not_verified',
    action: openMemberLevels,
  },
  ProfileIsNotVerified: {
    passes: async () => !(await getKYC()).profileVerified,
    message: 'error:identity_verified',
    action: openMemberLevels,
  },
  PhotoOrSecondaryIdIsNotApproved: {
    passes: async () => {
      const { photoIdApproved, secondaryIdApproved } = await getKYC();
      return !(photoIdApproved && secondaryIdApproved);
    },
    message: 'error:identity_verified',
    action: openMemberLevels,
  },
  PhotoIdIsNotApproved: {
    passes: async () => !(await getKYC()).photoIdApproved,
    message: 'error:identity_verified',
    action: openMemberLevels,
  },
  MFAIsSetUp: {
    passes: async () => hasSecondFactor((await getUser()).twoFactorType),
    message: 'error:mfa_not_setup',
    action: openMemberLevels,
  },
  BankAccountIsSubmitted: {
    passes: async () => {
      const { status } = (await getUser()).withdrawalBankAccount;
      return Boolean(status) && status !== BANK_ACCOUNT_STATUS.UNVERIFIED;
    },
    message: 'error:no_bank_account',
    action: openMemberLevels,
  },
  UserNameIsSubmitted: {
    passes: async () => (await getUser()).fullName !== '',
    message: 'error:no_identity_information',
    action: openMemberLevels,
  },
  BasicInfoIsSubmitted: {
    passes: async () => hasBasicInfo(await getUser()),
    message: 'error:no_identity_information',
    action: openMemberLevels,
  },
  NoPendingOrder: {
    passes: async () => !(await getPendingBuyOrder()),
    message: 'error:has_pending_order',
    action: openMemberLevels,
  },
  CanReceiveAndSend: {
    passes: async () => (await getUser()).accountLevel >= STAGE.CAN_RECEIVE_AND_SEND,
    message: 'member_type:tier0_alert',
    action: openMemberLevels,
  },
  CanTrade: {
    passes: async () => (await getUser()).accountLevel >= STAGE.CAN_TRADE_AND_ABOVE,
    message: 'member_type:tier1_warning',
    action: openMemberLevels,
  },
  CanTradeOrIsLv1Employee: {
    passes: async () => {
      const { accountLevel, email } = await getUser();
      const required = isEmployee(email) ? STAGE.CAN_RECEIVE_AND_SEND : STAGE.CAN_TRADE_AND_ABOVE;
      return accountLevel >= required;
    },
    message: 'member_type:tier1_warning',
    action: openMemberLevels,
  },
} satisfies Record<string, Guard>;

export type GuardName = keyof typeof GUARDS;
