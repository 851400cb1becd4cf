import { deviceName, modelName, osVersion } from 'expo-device';
import { Platform } from 'react-native';

/** What the app runs on, as the makers ask for it. */
export const system = `${Platform.OS} ${osVersion}`;
export const device = Platform.OS === 'ios' ? modelName : deviceName;
