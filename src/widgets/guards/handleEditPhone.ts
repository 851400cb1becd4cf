import { Alert } from 'kestrova-native-ui';
import type { User } from '@/api/profile';
import { translate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';

/** Leads to the phone number's verification. An order that awaits its payment is tied to the number. */
export function openPhoneVerification({ phone }: User, hasPendingOrder: boolean) {
  if (hasPendingOrder) return Alert.alert('', translate('error:has_pending_order'));
  NavigationService.navigate('MemberTypeModal', {
    screen: 'PhoneVerification',
    params: { hasOldPhone: phone !== '' },
  });
}

/** The same, after a word on what a change of the number entails. */
export function handleEditPhone(user: User, hasPendingOrder: boolean) {
  const { phone, kyc, isCorporate } = user;
  const open = () => openPhoneVerification(user, hasPendingOrder);
  if (hasPendingOrder || !phone || isCorporate) return open();
  const warning =
    kyc?.secondaryIdType === 'PHONE_BILL'
      ? 'phone_verification:change_phone_warning'
      : 'preference:two_factor.change_2fa_warning';
  Alert.confirm(translate('phone_verification:change_phone'), translate(warning), {
    positive: { text: translate('common:change'), onPress: open },
    negative: { text: translate('common:cancel') },
  });
}
