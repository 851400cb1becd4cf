import { authenticateAsync, getEnrolledLevelAsync, SecurityLevel } from 'expo-local-authentication';
import { translate } from '@/services/i18n';

/** Whether the device knows a finger or face, and can tell it from a photo. */
export const supportsBiometrics = async () =>
  (await getEnrolledLevelAsync()) > SecurityLevel.BIOMETRIC_WEAK;

/** Answers whether the device knows who holds it. What opens the device itself doesn't count: the app has its own PIN. */
export async function scanBiometrics() {
  const { success } = await authenticateAsync({
    promptMessage: 'Unlock with your fingerprint',
    cancelLabel: translate('cancel'),
    disableDeviceFallback: true,
    biometricsSecurityLevel: 'strong',
    fallbackLabel: '',
  });
  return success;
}
