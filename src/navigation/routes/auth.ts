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
    SignUpModal: undefined;
    EmailVerificationModal:
      { email?: string; resendEmail?: () => void; isFromDesktopHeader?: boolean } | undefined;
    EmailConfirmationModal: { invitation_token?: string } | undefined;
    DeviceAuthorizationModal: { token: string; did?: string };
    ResetPasswordModal: { reset_password_token?: string } | undefined;
    UnlockConfirmationModal: { unlock_token?: string } | undefined;
    FreezeModal: { token: string };
    KeyCodeModal: { step: 'create' | 'remove' } | undefined;
    AuthenticatorRemovedModal: undefined;
    PriceAlertModal: Flow<'PriceAlert' | 'AllPriceAlert'>;
    PriceAlert: { currency: string };
    AllPriceAlert: undefined;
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
  | 'AuthenticatorRemovedModal'
  | 'PriceAlertModal';

const visitors = { guards: ['MustNotSignedIn'] } as const;

export const auth: Rows<Modals> = {
  SignInModal: flow<'SignInModal'>(
    {
      SignIn: {
        screen: page(() => import('@/screens/auth/signIn'), 'SignInScreen'),
        path: 'sign_in',
        title: 'common:signIn',
        close: true,
        ...visitors,
      },
      ForgotPasswordModal: { path: 'forgotPassword', ...visitors },
      UnlockModal: { path: 'unlock', ...visitors },
    },
    'SignIn',
  ),
  SignUpModal: { path: 'sign_up', ...visitors },
  EmailVerificationModal: {
    path: 'email/verify',
    title: 'email_confirmation:nav_title',
    address: { isFromDesktopHeader: flag },
  },
  EmailConfirmationModal: {
    path: 'users/invitation/accept',
    address: { invitation_token: text },
  },
  DeviceAuthorizationModal: { path: 'user/:token/device/authorization', address: { did: text } },
  ResetPasswordModal: {
    path: 'users/password/edit',
    address: { reset_password_token: text },
    ...visitors,
  },
  UnlockConfirmationModal: { path: 'users/unlock', address: { unlock_token: text } },
  FreezeModal: { path: 'freeze/:token/edit' },
  KeyCodeModal: { title: 'passcode:passcode_setup' },
  AuthenticatorRemovedModal: {},
  PriceAlertModal: flow<'PriceAlertModal'>({
    PriceAlert: { title: 'price_alert:create', close: true },
    AllPriceAlert: {},
  }),
};
