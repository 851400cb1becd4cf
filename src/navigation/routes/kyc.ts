import type { Flow } from '@/services/routes';
import { flag } from '../address';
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
    SubmissionProgress: undefined;
    SignUpSuccessful: undefined;
    IDTypeSelection: undefined;
    CorpIDTypeSelection: undefined;
    IDVerification: undefined;
    CorporateProfile: undefined;
    CountrySelection: undefined;
    UserProfile: undefined;
    BankAccount: undefined;
    BankSelection: undefined;
    BankVerification: undefined;
    OpenSelfieCamera: undefined;
    PreviewSelfie: undefined;
    KYCFile: undefined;
    SelfieExample: undefined;
    PhoneBill: undefined;
    PhoneVerification: { hasOldPhone?: boolean } | undefined;
    BindUnionBankModal: Flow<'BindUnionBank' | 'BankSelection' | 'Search'>;
    BindUnionBank: undefined;
  }
}

const members = { guards: ['MustSignedIn', 'MustActivateAccount'] } as const;

const bankData = {
  guards: [
    'MustSignedIn',
    'MustActivateAccount',
    'MFAIsSetUp',
    'UserNameIsSubmitted',
    'NoPendingOrder',
  ],
} as const;

export const kyc: Rows<'MemberTypeModal' | 'BindUnionBankModal'> = {
  MemberTypeModal: flow<'MemberTypeModal'>(
    {
      MemberType: {
        path: 'member/type',
        title: 'member_type:nav_title',
        address: { isFromDesktopHeader: flag },
        ...members,
      },
      SubmissionProgress: { path: 'progress', ...members },
      SignUpSuccessful: { path: 'signup/success' },
      IDTypeSelection: {
        path: 'member/id/select',
        guards: ['MustSignedIn', 'MustActivateAccount', 'PhotoOrSecondaryIdIsNotApproved'],
      },
      CorpIDTypeSelection: {
        path: 'member/corporate/id/select',
        guards: ['MustSignedIn', 'MustActivateAccount', 'PhotoIdIsNotApproved'],
      },
      IDVerification: {
        path: 'member/id/verify',
        guards: ['MustSignedIn', 'MustActivateAccount', 'ProfileIsNotVerified'],
      },
      CorporateProfile: { path: 'member/corporate/profile' },
      CountrySelection: { path: 'country/select' },
      UserProfile: { path: 'user/profile', ...members },
      BankAccount: {
        path: 'bank/account',
        guards: ['MustSignedIn', 'MustActivateAccount', 'BankAccountIsSubmitted'],
      },
      BankSelection: { path: 'bank/select', ...bankData },
      BankVerification: { path: 'bank/verify', ...bankData },
      OpenSelfieCamera: {},
      PreviewSelfie: {},
      KYCFile: {
        path: 'member/photoid',
        guards: ['MustSignedIn', 'MustActivateAccount', 'KYCFileNotApproved'],
      },
      SelfieExample: {},
      PhoneBill: { path: 'phone/bill' },
      Search: { ...search, path: 'member/search' },
      PhoneVerification: {
        path: 'member/phone',
        address: { hasOldPhone: flag },
        guards: ['MustSignedIn', 'MustActivateAccount', 'NoPendingOrder'],
      },
    },
    'MemberType',
  ),
  BindUnionBankModal: flow<'BindUnionBankModal'>({
    BindUnionBank: {
      path: 'usd_bank/bind',
      guards: ['MustSignedIn', 'MustActivateAccount', 'CanTrade'],
    },
    BankSelection: { path: 'usd_bank/bind/select' },
    Search: { ...search, path: 'usd_bank/bind/select/search' },
  }),
};
