import { deviceName, modelName } from 'expo-device';
import { Platform } from 'react-native';

/** What the app runs on, as the makers ask for it. */
export const system = `${Platform.OS} ${Platform.Version}`;
export const device = Platform.OS === 'ios' ? modelName : deviceName;
