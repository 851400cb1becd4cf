import { Alert } from 'kestrova-native-ui';
import { translate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import type { TextKey } from '@/texts/texts';

/**
 * For what takes a one-time code: says so, and leads to where the member sets up a way to get one. A company needs the
 * authenticator app, which is a message of its own.
 */
export async function askForSecondFactor(ofCompany?: TextKey) {
  const yes = translate(ofCompany ? 'common:set_up_now' : 'preference:two_factor.setup_2fa');
  if (await Alert.ask('', translate(ofCompany ?? 'error:mfa_not_setup'), { yes }))
    NavigationService.navigate('ProfileTab', { screen: 'TwoFactorSetting' });
}
