import { authenticateAsync, hasHardwareAsync, isEnrolledAsync } from 'expo-local-authentication';
import { translate } from '@/services/i18n';

/** Whether the device can read a finger or face, and knows one. */
export const supportsBiometrics = async () =>
  (await Promise.all([hasHardwareAsync(), isEnrolledAsync()])).every(Boolean);

/** Answers whether the device knows who holds it. What opens the device itself doesn't count: the app has its own PIN. */
export async function scanBiometrics() {
  const { success } = await authenticateAsync({
    promptMessage: 'Unlock with your fingerprint',
    cancelLabel: translate('cancel'),
    disableDeviceFallback: true,
    fallbackLabel: '',
  });
  return success;
}
