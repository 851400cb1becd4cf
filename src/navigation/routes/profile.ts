import { Platform } from 'react-native';
import { useOffersLineBank } from '@/api/profile';
import type { Flow } from '@/services/routes';
import { members, traders, verified } from '../access';
import { text } from '../address';
import { page } from '../page';
import { flow, tab, type Rows } from '../stack';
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

/** What an application's link asks for. */
type AccessRequest = { clientId: string; scope: string; redirectUri?: string; state?: string };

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
    ApiAuth: AccessRequest;
    ApiAuthPermissionRequest: AccessRequest;
    AuthAppsModal: undefined;
    PartnerContactModal: Flow<'PartnerContact' | 'TwoFactorForPartnerContact'>;
    /** `token` is the partner's request. */
    PartnerContact: { token: string };
    TwoFactorForPartnerContact: Screens['TwoFactorModal'];
    PartnerWithdrawalModal: Flow<'PartnerWithdrawal' | 'TwoFactorForPartnerWithdrawal'>;
    PartnerWithdrawal: { token: string };
    TwoFactorForPartnerWithdrawal: Screens['TwoFactorModal'];
  }
}

export const settings = () => import('@/screens/profile/settings');
const fees = () => import('@/screens/profile/fees');
const payment = () => import('@/screens/profile/payment');
const apps = () => import('@/screens/profile/apps');

export const ProfileTab = tab<'ProfileTab'>('Profile', {
  Profile: {
    screen: page(settings, 'ProfileScreen'),
    path: 'profile',
    title: 'tabs:profile',
  },
  PreferenceFiat: {
    screen: page(settings, 'PreferenceFiatScreen'),
    path: 'profile/preference/fiat',
    title: 'profile:fiatCurrency',
  },
  PreferenceLanguage: {
    screen: page(settings, 'PreferenceLanguageScreen'),
    path: 'profile/preference/language',
    title: 'profile:language',
  },
  NotificationSetting: {
    screen: page(settings, 'NotificationSettingScreen'),
    path: 'notification/setting',
    title: 'profile:notification',
    // A browser gets no pushes: all that there is to set is the member's.
    guards: Platform.OS === 'web' ? ['MustSignedIn'] : [],
  },
  FeesAndLimits: {
    screen: topTabs<'FeesAndLimits'>({
      FeesAndLimitsTrades: {
        screen: page(fees, 'FeesTradesScreen'),
        path: 'trades',
        title: 'fees:trades',
      },
      FeesAndLimitsTransfers: {
        screen: page(fees, 'FeesTransferScreen'),
        path: 'transfers',
        title: 'fees:transactions',
      },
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
      { slides: true, useHasBar: useOffersLineBank },
    ),
    path: 'profile/payment_methods',
    title: 'profile:payment_methods',
    ...traders,
  },
  ContactUs: {
    screen: page(settings, 'ContactUsScreen'),
    path: 'contact_us',
    title: 'profile:contact_us',
  },
  About: {
    screen: page(() => import('@/screens/profile/about'), 'AboutScreen'),
    path: 'profile/about',
    title: 'about:nav_title',
  },
  InvoiceSetting: {
    screen: page(settings, 'InvoiceSettingScreen'),
    path: 'invoice',
    title: 'profile:invoice',
    ...members,
  },
  ...security,
  CurrencySelection: { ...currencySelection, path: 'docs/fees-limits/filter' },
  Deletion: {
    screen: page(settings, 'DeletionScreen'),
    path: 'profile/delete_account',
    title: 'profile:delete_account',
    guards: ['MustSignedIn'],
  },
});

const accessRequest = {
  address: { clientId: text, scope: text, redirectUri: text, state: text },
  needs: ['clientId', 'scope'],
} as const;

const partnerRequest = { address: { token: text }, needs: ['token'], ...verified } as const;

type Modals =
  | 'RedemptionModal'
  | 'ApiAuthModal'
  | 'AuthAppsModal'
  | 'PartnerContactModal'
  | 'PartnerWithdrawalModal';

export const profile: Rows<Modals> = {
  RedemptionModal: {
    screen: page(() => import('@/screens/profile/redemption'), 'RedemptionScreen'),
    path: 'redemption',
    title: 'profile:redemption',
    ...verified,
  },
  ApiAuthModal: flow<'ApiAuthModal'>({
    ApiAuth: {
      screen: page(apps, 'ApiAuthScreen'),
      path: 'api_auth',
      title: 'api_auth:title',
      ...accessRequest,
    },
    ApiAuthPermissionRequest: {
      screen: page(apps, 'ApiAuthPermissionRequestScreen'),
      path: 'api_auth/request',
      title: 'api_auth_request:title',
      ...accessRequest,
      ...verified,
    },
  }),
  AuthAppsModal: {
    screen: page(apps, 'AuthAppsScreen'),
    path: 'auth_apps',
    title: 'profile:api',
    ...verified,
  },
  PartnerContactModal: flow<'PartnerContactModal'>({
    PartnerContact: {
      screen: page(apps, 'PartnerContactScreen'),
      path: 'partner/contact',
      title: 'partner_contact:title',
      ...partnerRequest,
    },
    TwoFactorForPartnerContact: {
      screen: TwoFactorScreen,
      path: 'partner/contact/2fa',
      needs: ['onSubmit'],
    },
  }),
  PartnerWithdrawalModal: flow<'PartnerWithdrawalModal'>({
    PartnerWithdrawal: {
      screen: page(apps, 'PartnerWithdrawalScreen'),
      path: 'partner/withdrawal',
      title: 'partner_withdrawal:confirm_title',
      ...partnerRequest,
    },
    TwoFactorForPartnerWithdrawal: {
      screen: TwoFactorScreen,
      path: 'partner/withdrawal/2fa',
      needs: ['onSubmit'],
    },
  }),
};
