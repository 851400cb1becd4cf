import { members } from '../access';
import { page } from '../page';
import type { Rows } from '../stack';

type Security =
  | 'ChangePassword'
  | 'AppTwoFactor'
  | 'ManualTwoFactor'
  | 'AutoTwoFactor'
  | 'TwoFactorSetting'
  | 'TwoFactorActivated';

/** What an authenticator app gets to know, and whether it is to be the second factor from then on. */
type AuthenticatorKey = { otpAuthUri: string; secret: string; setAsDefault: boolean };

declare module '@/services/routes' {
  interface Screens {
    ChangePassword: undefined;
    TwoFactorSetting: undefined;
    AppTwoFactor: undefined;
    AutoTwoFactor: AuthenticatorKey;
    /** Without a key it asks for one itself. */
    ManualTwoFactor: AuthenticatorKey | undefined;
    TwoFactorActivated: { secret: string };
  }
}

const screens = () => import('@/screens/auth/security');

/** The account's security, whose screens lie below the profile tab. */
export const security: Rows<Security> = {
  ChangePassword: {
    screen: page(screens, 'ChangePasswordScreen'),
    path: 'changePassword',
    title: 'profile:change_password',
    ...members,
  },
  TwoFactorSetting: {
    screen: page(screens, 'TwoFactorSettingScreen'),
    path: 'mfa',
    title: 'profile:two_factor',
    guards: ['MustSignedIn'],
  },
  AppTwoFactor: {
    screen: page(screens, 'AppTwoFactorScreen'),
    path: 'mfa/app',
    title: 'preference:two_factor.app_mfa_title',
  },
  AutoTwoFactor: {
    screen: page(screens, 'AutoTwoFactorScreen'),
    path: 'mfa/auto',
    title: 'preference:two_factor.app_mfa_ga',
    needs: ['secret'],
  },
  ManualTwoFactor: {
    screen: page(screens, 'ManualTwoFactorScreen'),
    path: 'mfa/manual',
    title: 'preference:two_factor.app_mfa_manual_title',
  },
  TwoFactorActivated: {
    screen: page(screens, 'TwoFactorActivatedScreen'),
    path: 'mfa/activated',
    title: 'preference:two_factor.backup_key_title',
    needs: ['secret'],
  },
};
