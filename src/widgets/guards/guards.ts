import {
  BANK_ACCOUNT_STATUS,
  getPendingBuyOrder,
  getUser,
  isEmployee,
  type Part,
  type ProfileOptions,
  type User,
} from '@/api/profile';
import { hasBasicInfo, hasSecondFactor } from '@/api/profile/userProfile';
import { getAuth, getIsAuth } from '@/api/records/session';
import { NavigationService } from '@/services/navigation';
import type { TextKey } from '@/texts/texts';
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

/** The list itself: the screen that is refused may be one of the same flow. */
const openMemberLevels = () =>
  NavigationService.navigate('MemberTypeModal', { screen: 'MemberType' });

/** Demands something of the member's profile. */
const member = <const Needed extends Part = never>(
  passes: (user: User<Needed>) => boolean,
  message: TextKey,
  options?: ProfileOptions<Needed>,
): Guard => ({
  passes: async () => passes(await getUser(options)),
  message,
  action: openMemberLevels,
});

/** Demands something of the verification, whose state changes on the server without the app's doing. */
const verification = (passes: (kyc: User<'kyc'>['kyc']) => boolean, message: TextKey) =>
  member(({ kyc }) => passes(kyc), message, { skipCache: true, needs: ['kyc'] });

/** What a screen may demand of its user before it can be used. */
const TABLE = {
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
      getAuth().isActivated === true || (await getUser({ skipCache: true })).isActivated === true,
    message: 'member_type:guest_alert',
    action: openEmailVerificationModal,
  },
  NoPendingOrder: {
    passes: async () => !(await getPendingBuyOrder()),
    message: 'error:has_pending_order',
    action: openMemberLevels,
  },

  KYCFileNotApproved: verification(
    (kyc) =>
      !kyc.photoIdApproved ||
      !kyc.photoIdBackApproved ||
      !kyc.selfieWithIdApproved ||
      !kyc.secondaryIdApproved,
    'error:secondary_id_verified',
  ),
  PhotoIdIsApproved: verification(
    (kyc) => kyc.photoIdApproved === true,
    'error:identity_not_verified',
  ),
  ProfileIsNotVerified: verification((kyc) => !kyc.profileVerified, 'error:identity_verified'),
  PhotoOrSecondaryIdIsNotApproved: verification(
    (kyc) => !kyc.photoIdApproved || !kyc.secondaryIdApproved,
    'error:identity_verified',
  ),
  PhotoIdIsNotApproved: verification((kyc) => !kyc.photoIdApproved, 'error:identity_verified'),

  MFAIsSetUp: member((user) => hasSecondFactor(user.twoFactorType), 'error:mfa_not_setup'),
  BankAccountIsSubmitted: member(
    ({ withdrawalBankAccount: { status = BANK_ACCOUNT_STATUS.UNVERIFIED } }) =>
      status !== BANK_ACCOUNT_STATUS.UNVERIFIED,
    'error:no_bank_account',
    { needs: ['withdrawalBankAccount'] },
  ),
  UserNameIsSubmitted: member((user) => user.fullName !== '', 'error:no_identity_information'),
  BasicInfoIsSubmitted: member(hasBasicInfo, 'error:no_identity_information'),

  CanReceiveAndSend: member(
    (user) => user.accountLevel >= STAGE.CAN_RECEIVE_AND_SEND,
    'member_type:tier0_alert',
  ),
  CanTrade: member(
    (user) => user.accountLevel >= STAGE.CAN_TRADE_AND_ABOVE,
    'member_type:tier1_warning',
  ),
  CanTradeOrIsLv1Employee: member(
    ({ accountLevel, email }) =>
      accountLevel >= (isEmployee(email) ? STAGE.CAN_RECEIVE_AND_SEND : STAGE.CAN_TRADE_AND_ABOVE),
    'member_type:tier1_warning',
  ),
} satisfies Record<string, Guard>;

export type GuardName = keyof typeof TABLE;

export const GUARDS: Record<GuardName, Guard> = TABLE;
