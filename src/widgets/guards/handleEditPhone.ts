import { Alert } from 'kestrova-native-ui';
import type { User } from '@/api/profile';
import { translate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';

/** Leads to the phone number's verification, after a word on what a change of the number entails. */
export function handleEditPhone({ phone, kyc, isCorporate }: User, hasPendingOrder: boolean) {
  const open = () =>
    NavigationService.navigate('MemberTypeModal', {
      screen: 'PhoneVerification',
      params: { hasOldPhone: phone !== '' },
    });
  if (hasPendingOrder) return Alert.alert('', translate('error:has_pending_order'));
  if (!phone || isCorporate) return open();
  const warning =
    kyc.secondaryIdType === 'PHONE_BILL'
      ? 'phone_verification:change_phone_warning'
      : 'preference:two_factor.change_2fa_warning';
  Alert.confirm(translate('phone_verification:change_phone'), translate(warning), {
    positive: { text: translate('common:change'), onPress: open },
    negative: { text: translate('common:cancel') },
  });
}
