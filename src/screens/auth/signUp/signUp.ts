import { showSnackBar } from 'kestrova-native-ui';
import { errorsToMessage } from '@/api/client/errors';
import { checkRecaptcha } from '@/api/operations/checkRecaptcha';
import { storeAuth } from '@/api/records/session';
import { updatePushNotifications } from '@/device/push';
import { Analytics, GA4_EVENTS } from '@/services/analytics';
import { translate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { blocking } from '@/widgets/form/useSubmit';
import { resend, signUp as send } from './operations';

const SCREEN = 'SignUpScreen';
const { SIGN_UP, SIGN_UP_SUCCESS, SIGN_UP_FAILURE } = GA4_EVENTS.AUTH;

type NewMember = { account: string; password?: string; referralCode?: string };

/** Mails the activation link once more. */
export async function resendEmail(caller: string, member: NewMember) {
  if (await blocking(resend(caller, member))) {
    showSnackBar(translate('email_verification:email_resent'), { status: 'success' });
  }
}

/** Opens an account and signs its member in, who has yet to open the mailed link. */
export async function signUp(member: NewMember & { password: string }) {
  Analytics.trackFirebaseEvent(SIGN_UP);
  const data = await blocking(
    checkRecaptcha('signUp', (recaptchaToken) => send(SCREEN, { ...member, recaptchaToken })),
  );
  const { accessToken, refreshToken } = data?.signUpWithToken ?? {};
  if (!accessToken) {
    Analytics.trackFirebaseEvent(SIGN_UP_FAILURE);
    if (data) showSnackBar(errorsToMessage(undefined), { status: 'error' });
    return;
  }
  const { account } = member;
  storeAuth({ account, accessToken, refreshToken, isActivated: false });
  Analytics.trackFirebaseEvent(SIGN_UP_SUCCESS);
  void updatePushNotifications({ force: true });
  NavigationService.navigate('EmailVerificationModal', {
    email: account,
    resendEmail: () => resendEmail(SCREEN, member),
  });
}
