import Constants from 'expo-constants';
import { showForceUpdateAlert } from './store';
import { getMinimumVersion, isNewerVersion } from './versions';

/** Leaves no way but to the store to a version that may no longer be used. */
export async function checkMinimumVersion(cacheOnly: boolean) {
  const minimum = await getMinimumVersion(cacheOnly);
  if (isNewerVersion(Constants.expoConfig?.version, minimum)) showForceUpdateAlert();
}
