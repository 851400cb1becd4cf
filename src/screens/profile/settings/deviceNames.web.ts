import { brand, modelName, osName, osVersion } from 'expo-device';
import type * as native from './deviceNames';

export const system: typeof native.system = navigator.userAgent;
export const device: typeof native.device = JSON.stringify({ brand, modelName, osName, osVersion });
