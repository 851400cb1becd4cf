import { Alert } from 'kestrova-native-ui';
import type { User } from '@/api/profile';
import { translate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import type { TextKey } from '@/texts/texts';
import { confirmByCode } from '@/widgets/form/confirmByCode';
import { openPhoneVerification } from '@/widgets/guards';
import { isMobileDevice } from '@/widgets/links/mobileDevice';
import {
  removeAuthenticator,
  sendRemoveAuthenticatorOTP,
  sendUpdateTwoFactorOTP,
  updateTwoFactor,
} from './operations';
import type { Method } from './rules';
import { forgetSeed } from './seed';

const { navigate } = NavigationService;

/** Whoever has got into an account changes its second factor first, so nothing can be withdrawn for a day. */
const askToChange = (yes: TextKey) =>
  Alert.ask(
    translate('preference:two_factor.change_mfa_method'),
    translate('preference:two_factor.change_2fa_warning'),
    { yes: translate(yes) },
  );

export async function setUp(method: Method, user: User, hasPendingOrder: boolean) {
  if (!(await askToChange('common:setup'))) return;
  if (method === 'SMS') openPhoneVerification(user, hasPendingOrder);
  // An app on the same device can be opened with the key; on another one it reads the key from this screen.
  else navigate(isMobileDevice() ? 'AppTwoFactor' : 'ManualTwoFactor');
}

export async function changePhone(user: User, hasPendingOrder: boolean) {
  if (await askToChange('common:change')) openPhoneVerification(user, hasPendingOrder);
}

/** The name by which the server knows both requests of a change. */
const CHANGE = 'ManualTwoFactorScreen';

export async function switchTo(method: Method) {
  if (!(await askToChange('common:change'))) return;
  const twoFactorInput = { authFactor: method };
  await confirmByCode({
    title: translate('preference:two_factor.confirmation_code'),
    send: () => sendUpdateTwoFactorOTP(CHANGE, { twoFactorInput }),
    act: (otpInput) => updateTwoFactor(CHANGE, { twoFactorInput, otpInput }),
  });
}

export async function remove({ twoFactorType }: User) {
  const isSure = await Alert.ask(
    translate('preference:two_factor.remove_authentication_app'),
    translate('preference:two_factor.remove_authenticator_warning'),
    { yes: translate('common:remove') },
  );
  if (!isSure) return;
  await confirmByCode({
    // An authenticator can be bound without being the factor in force.
    factor: twoFactorType === 'SMS' ? 'SMS' : 'APP',
    title: translate('preference:two_factor.confirmation_code'),
    send: () => sendRemoveAuthenticatorOTP('', {}),
    act: (otpInput) => removeAuthenticator('', { otpInput }),
    onDone() {
      forgetSeed();
      navigate('AuthenticatorRemovedModal');
    },
  });
}
