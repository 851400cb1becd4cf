import { Alert } from 'kestrova-native-ui';
import { getAuth, getIsAuth } from '@/api/records/session';
import { translate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import type { TextKey } from '@/texts/texts';
import { openSignIn } from './signInAndReturn';

export const openEmailVerificationModal = () =>
  NavigationService.navigate('EmailVerificationModal');

const askToVerify = (message: TextKey) =>
  Alert.confirm('', translate(message), {
    positive: {
      text: translate('member_type:verify_now'),
      onPress: () =>
        getIsAuth()
          ? NavigationService.navigate('MemberTypeModal', { screen: 'MemberType' })
          : openSignIn(),
    },
    negative: { text: translate('common:cancel') },
  });

/** For what only verified members may do. */
export const goToMemberTypeScreen = () => askToVerify('member_type:tier0_alert');

/** Leads to the step that a user has to take next: signing in, confirming the e-mail address, or verification. */
export function handleKYC() {
  const { accessToken, isActivated } = getAuth();
  if (!accessToken) openSignIn();
  else if (isActivated === false) openEmailVerificationModal();
  else if (isActivated) askToVerify('member_type:tier1_warning');
}

/** Whether a member's level is enough for an action; leads on when it is not. */
export function checkAccountLevel(accountLevel: number, required: number) {
  if (accountLevel >= required) return true;
  handleKYC();
  return false;
}
