import { isDevice } from 'expo-device';
import { checkForUpdateAsync, fetchUpdateAsync, isEnabled, reloadAsync } from 'expo-updates';
import { LoadingSpinner, showSnackBar } from 'kestrova-native-ui';
import { captureError } from '@/services/errorReports';
import { translate } from '@/services/i18n';

async function install() {
  LoadingSpinner.show();
  showSnackBar(translate('manually_update:updating'), { status: 'success', length: 'indefinite' });
  await fetchUpdateAsync();
  await reloadAsync();
}

/** Whether newer code waits for this version of the app; with `goUpdate` it is installed at once. */
export async function hasNewOTAUpdates(goUpdate = false) {
  if (!isDevice || !isEnabled) return false;
  try {
    const { isAvailable } = await checkForUpdateAsync();
    if (goUpdate && isAvailable) await install();
    if (goUpdate && !isAvailable) {
      showSnackBar(translate('manually_update:already_latest'), { status: 'success' });
    }
    return isAvailable;
  } catch (error) {
    LoadingSpinner.hide();
    showSnackBar(translate('error:network_error_ota'), { status: 'error' });
    captureError(error);
    return false;
  }
}
