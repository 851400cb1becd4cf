import { page } from '../page';
import type { Rows } from '../stack';

type Security =
  | 'ChangePassword'
  | 'AppTwoFactor'
  | 'ManualTwoFactor'
  | 'AutoTwoFactor'
  | 'TwoFactorSetting'
  | 'TwoFactorActivated';

declare module '@/services/routes' {
  interface Screens {
    ChangePassword: undefined;
    AppTwoFactor: undefined;
    ManualTwoFactor: undefined;
    AutoTwoFactor: undefined;
    TwoFactorSetting: undefined;
    TwoFactorActivated: undefined;
  }
}

/** The account's security, whose screens lie below the profile tab. */
export const security: Rows<Security> = {
  ChangePassword: {
    screen: page(() => import('@/screens/auth/security'), 'ChangePasswordScreen'),
    path: 'changePassword',
    title: 'profile:change_password',
    guards: ['MustSignedIn', 'MustActivateAccount'],
  },
  AppTwoFactor: { path: 'mfa/app' },
  ManualTwoFactor: { path: 'mfa/manual' },
  AutoTwoFactor: { path: 'mfa/auto' },
  TwoFactorSetting: { path: 'mfa', guards: ['MustSignedIn'] },
  TwoFactorActivated: { path: 'mfa/activated' },
};
