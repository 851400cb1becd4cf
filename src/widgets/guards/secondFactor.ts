import { Alert } from 'kestrova-native-ui';
import { translate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import type { TextKey } from '@/texts/texts';

/** For what takes a one-time code: says so, and leads to where the member sets up a way to get one. */
export async function askForSecondFactor(message: TextKey = 'error:mfa_not_setup') {
  const answers = { yes: translate('common:set_up_now') };
  if (await Alert.ask('', translate(message), answers))
    NavigationService.navigate('ProfileTab', { screen: 'TwoFactorSetting' });
}
