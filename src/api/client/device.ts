import { getAndroidId, getIosIdForVendorAsync } from 'expo-application';
import Constants from 'expo-constants';
import { modelName, osName, osVersion } from 'expo-device';
import { Platform } from 'react-native';

export const userAgent = `Kestrova/${Constants.expoConfig?.version} (${osName ?? Platform.OS} ${osVersion ?? ''})`;

const info = JSON.stringify({ os: osName, osVersion, model: modelName });

/** `btoa` can't encode every name that a device may have. */
export const base64DeviceInfo = btoa(info.replace(/[^ -~]/g, '?'));

/** The identifier that the platform keeps for this installation of the app. */
export const installationId = (): Promise<string | null> =>
  Platform.OS === 'ios' ? getIosIdForVendorAsync() : Promise.resolve(getAndroidId());
