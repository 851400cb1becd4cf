import { Alert } from 'kestrova-native-ui';
import { Linking } from 'react-native';
import { translate } from '@/services/i18n';
import { CUSTOMER_SERVICE } from '@/services/settings';

const { email, phone } = CUSTOMER_SERVICE;

/** Dials the number or, where nothing can, tells it. */
export const callCustomerService = () =>
  Linking.openURL(`tel:${phone.replace(/[^+\d]/g, '')}`).catch(() =>
    Alert.alert('', translate('common:please_call')),
  );

/** Starts a mail or, where no program takes it, tells the address. */
export function mailToCustomerService(subject = '') {
  const query = subject && `?subject=${encodeURIComponent(subject)}`;
  return Linking.openURL(`mailto:${email}${query}`).catch(() =>
    Alert.alert('', translate('error:no_email_application', { email })),
  );
}
