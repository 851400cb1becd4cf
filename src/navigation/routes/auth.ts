import type { Flow } from '@/services/routes';
import { flag, text } from '../address';
import { page } from '../page';
import { flow, type Rows } from '../stack';

declare module '@/services/routes' {
  interface Screens {
    SignInModal: Flow<'SignIn' | 'ForgotPasswordModal' | 'UnlockModal'>;
    /** `onSignedIn` is a function so that no address can set where a fresh sign-in leads. */
    SignIn: { onSignedIn?: () => void } | undefined;
    ForgotPasswordModal: undefined;
    UnlockModal: undefined;
    /** `r` is the code of whoever has recommended the app. */
    SignUpModal: { r?: string } | undefined;
    EmailVerificationModal:
      { email?: string; resendEmail?: () => void; isFromDesktopHeader?: boolean } | undefined;
    EmailConfirmationModal: { invitation_token?: string } | undefined;
    DeviceAuthorizationModal: { token: string; did?: string };
    ResetPasswordModal: { reset_password_token?: string } | undefined;
    UnlockConfirmationModal: { unlock_token: string };
    FreezeModal: { token: string };
    KeyCodeModal: { step: 'create' | 'remove' } | undefined;
    AuthenticatorRemovedModal: undefined;
  }
}

type Modals =
  | 'SignInModal'
  | 'SignUpModal'
  | 'EmailVerificationModal'
  | 'EmailConfirmationModal'
  | 'DeviceAuthorizationModal'
  | 'ResetPasswordModal'
  | 'UnlockConfirmationModal'
  | 'FreezeModal'
  | 'KeyCodeModal'
  | 'AuthenticatorRemovedModal';

const visitors = { guards: ['MustNotSignedIn'] } as const;

const signIn = () => import('@/screens/auth/signIn');
const signUp = () => import('@/screens/auth/signUp');
const links = () => import('@/screens/auth/links');

export const auth: Rows<Modals> = {
  SignInModal: flow<'SignInModal'>(
    {
      SignIn: {
        screen: page(signIn, 'SignInScreen'),
        path: 'sign_in',
        title: 'common:signIn',
        close: true,
        ...visitors,
      },
      ForgotPasswordModal: {
        screen: page(signIn, 'ForgotPasswordScreen'),
        path: 'forgotPassword',
        title: 'common:forgot_password',
        ...visitors,
      },
      UnlockModal: {
        screen: page(signIn, 'UnlockScreen'),
        path: 'unlock',
        title: 'unlock:unlock_account',
        ...visitors,
      },
    },
    'SignIn',
  ),
  SignUpModal: {
    screen: page(signUp, 'SignUpScreen'),
    path: 'sign_up',
    title: 'common:signUp',
    address: { r: text },
    ...visitors,
  },
  EmailVerificationModal: {
    screen: page(signUp, 'EmailVerificationScreen'),
    path: 'email/verify',
    title: 'email_verification:nav_title',
    address: { isFromDesktopHeader: flag },
  },
  EmailConfirmationModal: {
    screen: page(links, 'EmailConfirmationScreen'),
    path: 'users/invitation/accept',
    title: 'email_confirmation:nav_title',
    address: { invitation_token: text },
  },
  DeviceAuthorizationModal: {
    screen: page(links, 'DeviceAuthorizationScreen'),
    path: 'user/:token/device/authorization',
    title: 'device_authorization:nav_title',
    address: { did: text },
  },
  ResetPasswordModal: {
    screen: page(links, 'ResetPasswordScreen'),
    path: 'users/password/edit',
    title: 'forgot:reset_password',
    address: { reset_password_token: text },
    ...visitors,
  },
  UnlockConfirmationModal: {
    screen: page(links, 'UnlockConfirmationScreen'),
    path: 'users/unlock',
    title: 'unlock:unlock_account',
    address: { unlock_token: text },
    needs: ['unlock_token'],
  },
  FreezeModal: {
    screen: page(links, 'FreezeScreen'),
    path: 'freeze/:token/edit',
    title: 'freeze:freeze_account',
  },
  KeyCodeModal: {
    screen: page(() => import('@/screens/auth/keycode'), 'KeyCodeScreen'),
    title: 'passcode:passcode_setup',
  },
  AuthenticatorRemovedModal: {
    screen: page(() => import('@/screens/auth/security'), 'AuthenticatorRemovedScreen'),
    title: 'preference:two_factor.remove_authentication_app',
  },
};
