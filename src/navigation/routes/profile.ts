import { useOffersLineBank } from '@/api/profile';
import type { Flow } from '@/services/routes';
import { page } from '../page';
import { flow, stack, type Rows } from '../stack';
import { topTabs } from '../topTabs';
import { currencySelection, TwoFactorScreen } from './common';
import { security } from './security';

type Tab =
  | 'Profile'
  | 'PreferenceFiat'
  | 'PreferenceLanguage'
  | 'NotificationSetting'
  | 'FeesAndLimits'
  | 'PaymentMethods'
  | 'ContactUs'
  | 'About'
  | 'InvoiceSetting'
  | 'CurrencySelection'
  | 'Deletion'
  | keyof typeof security;

declare module '@/services/routes' {
  interface Screens {
    ProfileTab: Flow<Tab>;
    Profile: undefined;
    PreferenceFiat: undefined;
    PreferenceLanguage: undefined;
    NotificationSetting: undefined;
    FeesAndLimits: Flow<'FeesAndLimitsTrades' | 'FeesAndLimitsTransfers'>;
    FeesAndLimitsTrades: undefined;
    FeesAndLimitsTransfers: undefined;
    PaymentMethods: Flow<'BankTransfer' | 'AccountBinding'>;
    BankTransfer: undefined;
    AccountBinding: undefined;
    ContactUs: undefined;
    About: undefined;
    InvoiceSetting: undefined;
    Deletion: undefined;

    RedemptionModal: undefined;
    ApiAuthModal: Flow<'ApiAuth' | 'ApiAuthPermissionRequest'>;
    ApiAuth: undefined;
    ApiAuthPermissionRequest: undefined;
    AuthAppsModal: undefined;
    PartnerContactModal: Flow<'PartnerContact' | 'TwoFactorForPartnerContact'>;
    PartnerContact: undefined;
    TwoFactorForPartnerContact: Screens['TwoFactorModal'];
    PartnerWithdrawalModal: Flow<'PartnerWithdrawal' | 'TwoFactorForPartnerWithdrawal'>;
    PartnerWithdrawal: undefined;
    TwoFactorForPartnerWithdrawal: Screens['TwoFactorModal'];
  }
}

const payment = () => import('@/screens/profile/payment');

export const ProfileTab = stack<Tab>({
  Profile: {
    screen: page(() => import('@/screens/profile/settings'), 'ProfileScreen'),
    path: 'profile',
    title: 'tabs:profile',
  },
  PreferenceFiat: { path: 'profile/preference/fiat' },
  PreferenceLanguage: { path: 'profile/preference/language' },
  NotificationSetting: { path: 'notification/setting' },
  FeesAndLimits: {
    screen: topTabs<'FeesAndLimits'>({
      FeesAndLimitsTrades: { path: 'trades', title: 'fees:trades' },
      FeesAndLimitsTransfers: { path: 'transfers', title: 'fees:transactions' },
    }),
    path: 'docs/fees-limits',
    title: 'profile:fees_and_limits',
  },
  PaymentMethods: {
    screen: topTabs<'PaymentMethods'>(
      {
        BankTransfer: {
          screen: page(payment, 'BankTransferScreen'),
          path: 'bank_transfer',
          title: 'payment_methods:bank_transfer',
        },
        AccountBinding: {
          screen: page(payment, 'AccountBindingScreen'),
          path: 'account_binding',
          title: 'payment_methods:account_binding',
        },
      },
      { useHasBar: useOffersLineBank },
    ),
    path: 'profile/payment_methods',
    title: 'profile:payment_methods',
    guards: ['MustSignedIn', 'MustActivateAccount', 'CanTrade'],
  },
  ContactUs: { path: 'contact_us' },
  About: { path: 'profile/about' },
  InvoiceSetting: { path: 'invoice' },
  ...security,
  CurrencySelection: { ...currencySelection, path: 'docs/fees-limits/filter' },
  Deletion: { path: 'profile/delete_account' },
});

type Modals =
  | 'RedemptionModal'
  | 'ApiAuthModal'
  | 'AuthAppsModal'
  | 'PartnerContactModal'
  | 'PartnerWithdrawalModal';

export const profile: Rows<Modals> = {
  RedemptionModal: { path: 'redemption' },
  ApiAuthModal: flow<'ApiAuthModal'>({
    ApiAuth: { path: 'api_auth', title: 'api_auth:title' },
    ApiAuthPermissionRequest: { path: 'api_auth/request' },
  }),
  AuthAppsModal: {
    path: 'auth_apps',
    guards: ['MustSignedIn', 'MustActivateAccount', 'CanReceiveAndSend'],
  },
  PartnerContactModal: flow<'PartnerContactModal'>({
    PartnerContact: { path: 'partner/contact' },
    TwoFactorForPartnerContact: {
      screen: TwoFactorScreen,
      path: 'partner/contact/2fa',
      needs: ['onSubmit'],
    },
  }),
  PartnerWithdrawalModal: flow<'PartnerWithdrawalModal'>({
    PartnerWithdrawal: { path: 'partner/withdrawal' },
    TwoFactorForPartnerWithdrawal: {
      screen: TwoFactorScreen,
      path: 'partner/withdrawal/2fa',
      needs: ['onSubmit'],
    },
  }),
};
