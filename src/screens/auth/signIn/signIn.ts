import { LoadingSpinner } from 'kestrova-native-ui';
import { errorsToMessage } from '@/api/client/errors';
import { checkRecaptcha } from '@/api/operations/checkRecaptcha';
import { updateRecord } from '@/api/records/records';
import { storeAuth } from '@/api/records/session';
import { Analytics, GA4_EVENTS } from '@/services/analytics';
import { NavigationService } from '@/services/navigation';
import { updatePushNotifications } from '@/device/push';
import { openEmailVerificationModal } from '@/widgets/guards';
import { resetCountdown } from '@/widgets/form/twoFactor';
import { blocking } from '@/widgets/form/useSubmit';
import { sendSMSCode, signIn as sendPassword, verifyTwoFactorCode } from './operations';

const SCREEN = 'SignInScreen';
const { SIGN_IN, SIGN_IN_SUCCESS, SIGN_IN_FAILURE } = GA4_EVENTS.AUTH;

type Session = Parameters<typeof storeAuth>[0];
type Next = (() => void) | undefined;

/** Closes the sign-in and goes on to where it was asked for. */
function enter(session: Session, onSignedIn: Next) {
  storeAuth(session);
  Analytics.trackFirebaseEvent(SIGN_IN_SUCCESS);
  NavigationService.dismissAll();
  // The push service takes its time, and nobody has to wait for it.
  void updatePushNotifications({ force: true });
  if (session.isActivated === false) openEmailVerificationModal();
  else onSignedIn?.();
}

function askForCode(type: 'SMS' | 'APP', email: string, session: Session, onSignedIn: Next) {
  async function verify(otpCode: string) {
    const variables = { twoFactorType: type, email, otpCode };
    const data = await blocking(verifyTwoFactorCode(SCREEN, variables));
    const answer = data?.verifyTwoFactorCode;
    if (!answer?.accessToken) return Analytics.trackFirebaseEvent(SIGN_IN_FAILURE);
    resetCountdown();
    enter({ ...session, ...answer }, onSignedIn);
  }
  NavigationService.navigate('TwoFactorModal', {
    purpose: 'SignIn',
    type,
    onSend: type === 'SMS' ? () => sendSMSCode(SCREEN, { email }) : undefined,
    onSubmit: verify,
  });
}

/** Signs in, or leads on to the second factor. Gives the text of what stands in the way. */
export async function signIn(email: string, password: string, onSignedIn: Next) {
  Analytics.trackFirebaseEvent(SIGN_IN);
  updateRecord('signInInfo', { rememberedEmail: email });
  LoadingSpinner.show();
  const { data, error } = await checkRecaptcha('signIn', (recaptchaToken) =>
    sendPassword(SCREEN, { account: email.trim(), password, recaptchaToken }),
  ).finally(LoadingSpinner.hide);

  const session = data?.signIn;
  const factor = session?.currentTwoFactor;
  if (session?.accessToken) {
    enter(session, onSignedIn);
  } else if (session?.email && (factor === 'SMS' || factor === 'APP')) {
    askForCode(factor, session.email, session, onSignedIn);
  } else {
    Analytics.trackFirebaseEvent(SIGN_IN_FAILURE);
    return errorsToMessage(error);
  }
  return '';
}
