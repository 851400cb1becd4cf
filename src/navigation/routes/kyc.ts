import { KYC_FILE_TYPE, type KycFileType } from '@/api/profile/kycFiles';
import type { Bank } from '@/api/profile/banks';
import type { Flow } from '@/services/routes';
import { members, traders } from '../access';
import { flag, number, oneOf } from '../address';
import { page } from '../page';
import { flow, type Rows } from '../stack';
import { search } from './common';

declare module '@/services/routes' {
  interface Screens {
    MemberTypeModal: Flow<
      | 'MemberType'
      | 'SubmissionProgress'
      | 'SignUpSuccessful'
      | 'IDTypeSelection'
      | 'CorpIDTypeSelection'
      | 'IDVerification'
      | 'CorporateProfile'
      | 'CountrySelection'
      | 'UserProfile'
      | 'BankAccount'
      | 'BankSelection'
      | 'BankVerification'
      | 'OpenSelfieCamera'
      | 'PreviewSelfie'
      | 'KYCFile'
      | 'SelfieExample'
      | 'PhoneBill'
      | 'Search'
      | 'PhoneVerification'
    >;
    MemberType: { isFromDesktopHeader?: boolean } | undefined;
    /** Numbers of steps: the one to take next, and the one just taken. */
    SubmissionProgress: { stage?: number; action?: number } | undefined;
    /** The account level for which everything is submitted now. */
    SignUpSuccessful: { stage?: number } | undefined;
    /** Without the category it is the ID's front that is to be chosen. */
    IDTypeSelection: { category?: 'secondary_id' } | undefined;
    CorpIDTypeSelection: undefined;
    IDVerification: undefined;
    CorporateProfile: undefined;
    CountrySelection:
      | {
          titleKey?: 'nationality' | 'country_code';
          showDialCode?: boolean;
          /** Gets the ISO code, and goes back to its own screen. */
          onCompleted?: (code: string) => void;
        }
      | undefined;
    UserProfile: undefined;
    BankAccount: undefined;
    BankSelection:
      | {
          /** The bank whose branches are to choose from; without it the banks are. */
          bankCode?: string;
          /** Gets what was chosen, and goes back to its own screen. */
          onCompleted?: (chosen: Bank) => void;
        }
      | undefined;
    BankVerification: undefined;
    OpenSelfieCamera: undefined;
    /** A record, because plain parameters are told in error reports. */
    PreviewSelfie: { photo: { uri: string } };
    KYCFile: { type?: KycFileType } | undefined;
    SelfieExample: undefined;
    PhoneBill: undefined;
    PhoneVerification: { hasOldPhone?: boolean } | undefined;
    BindUnionBankModal: Flow<'BindUnionBank' | 'BankSelection' | 'Search'>;
    BindUnionBank: undefined;
  }
}

const bankData = {
  guards: [
    'MustSignedIn',
    'MustActivateAccount',
    'MFAIsSetUp',
    'UserNameIsSubmitted',
    'NoPendingOrder',
  ],
} as const;

const hub = () => import('@/screens/kyc/hub');
const identity = () => import('@/screens/kyc/identity');
const documents = () => import('@/screens/kyc/documents');
const selfie = () => import('@/screens/kyc/selfie');
const bank = () => import('@/screens/kyc/bank');

const bankSelection = {
  screen: page(bank, 'BankSelectionScreen'),
  title: 'bank_verification:select_bank_name',
  ...bankData,
} as const;

export const kyc: Rows<'MemberTypeModal' | 'BindUnionBankModal'> = {
  MemberTypeModal: flow<'MemberTypeModal'>(
    {
      MemberType: {
        screen: page(hub, 'MemberTypeScreen'),
        path: 'member/type',
        title: 'member_type:nav_title',
        address: { isFromDesktopHeader: flag },
        ...members,
      },
      SubmissionProgress: {
        screen: page(hub, 'SubmissionProgressScreen'),
        path: 'progress',
        title: 'id_verification:title',
        address: { stage: number, action: number },
        ...members,
      },
      SignUpSuccessful: {
        screen: page(hub, 'SignUpSuccessfulScreen'),
        path: 'signup/success',
        title: 'signup_successful:tier1',
        address: { stage: number },
        ...members,
      },
      IDTypeSelection: {
        screen: page(documents, 'IDTypeSelectionScreen'),
        path: 'member/id/select',
        title: 'id_verification:select_id_type',
        address: { category: oneOf('secondary_id') },
        guards: ['MustSignedIn', 'MustActivateAccount', 'PhotoOrSecondaryIdIsNotApproved'],
      },
      CorpIDTypeSelection: {
        screen: page(documents, 'CorpIDTypeSelectionScreen'),
        path: 'member/corporate/id/select',
        title: 'id_verification:select_id_type',
        guards: ['MustSignedIn', 'MustActivateAccount', 'PhotoIdIsNotApproved'],
      },
      IDVerification: {
        screen: page(identity, 'IDVerificationScreen'),
        path: 'member/id/verify',
        title: 'id_verification:title',
        guards: ['MustSignedIn', 'MustActivateAccount', 'ProfileIsNotVerified'],
      },
      CorporateProfile: {
        screen: page(identity, 'CorporateProfileScreen'),
        path: 'member/corporate/profile',
        title: 'member_type:feature_corporate_info',
        ...members,
      },
      CountrySelection: {
        screen: page(identity, 'CountrySelectionScreen'),
        path: 'country/select',
        title: 'id_verification:nationality',
      },
      UserProfile: {
        screen: page(identity, 'UserProfileScreen'),
        path: 'user/profile',
        title: 'id_verification:title',
        ...members,
      },
      BankAccount: {
        screen: page(bank, 'BankAccountScreen'),
        path: 'bank/account',
        title: 'bank_verification:title',
        guards: ['MustSignedIn', 'MustActivateAccount', 'BankAccountIsSubmitted'],
      },
      BankSelection: { ...bankSelection, path: 'bank/select' },
      BankVerification: {
        screen: page(bank, 'BankVerificationScreen'),
        path: 'bank/verify',
        title: 'bank_verification:title',
        ...bankData,
      },
      OpenSelfieCamera: {
        screen: page(selfie, 'OpenSelfieCameraScreen'),
        title: 'secondary_id:selfie_with_id',
      },
      PreviewSelfie: {
        screen: page(selfie, 'PreviewSelfieScreen'),
        title: 'secondary_id:selfie_with_id',
        needs: ['photo'],
      },
      KYCFile: {
        screen: page(documents, 'KYCFileScreen'),
        path: 'member/photoid',
        title: 'upload',
        address: { type: oneOf(...KYC_FILE_TYPE) },
        guards: ['MustSignedIn', 'MustActivateAccount', 'KYCFileNotApproved'],
      },
      SelfieExample: {
        screen: page(selfie, 'SelfieExampleScreen'),
        title: 'upload_note:view_example',
      },
      PhoneBill: {
        screen: page(documents, 'PhoneBillSampleScreen'),
        path: 'phone/bill',
        title: 'secondary_id:see_example',
      },
      Search: { ...search, path: 'member/search' },
      PhoneVerification: {
        screen: page(() => import('@/screens/kyc/phone'), 'PhoneVerificationScreen'),
        path: 'member/phone',
        title: 'phone_verification:nav_title',
        address: { hasOldPhone: flag },
        guards: ['MustSignedIn', 'MustActivateAccount', 'NoPendingOrder'],
        close: true,
      },
    },
    'MemberType',
  ),
  BindUnionBankModal: flow<'BindUnionBankModal'>({
    BindUnionBank: {
      screen: page(bank, 'BindUnionBankScreen'),
      path: 'usd_bank/bind',
      title: 'payment_methods:bind_union_bank',
      ...traders,
    },
    BankSelection: { ...bankSelection, path: 'usd_bank/bind/select' },
    Search: { ...search, path: 'usd_bank/bind/select/search' },
  }),
};
