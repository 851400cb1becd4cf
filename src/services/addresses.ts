import Constants from 'expo-constants';
import { IS_LOCAL, switchByAppEnv } from './environment';

/** Whoever serves a local build's code also serves its data. */
const sandbox = () => `http://${Constants.expoConfig?.hostUri?.split('/')[0] ?? 'localhost:8080'}`;

const API = switchByAppEnv({
  prod: 'https://api.kestrova.example',
  dev: 'https://api.development.kestrova.example',
  defaultValue: 'https://api.staging.kestrova.example',
});

export const GRAPHQL_URI = IS_LOCAL ? sandbox() : (process.env.EXPO_PUBLIC_API ?? API);

export const WEBSOCKET_URI = process.env.EXPO_PUBLIC_STREAM ?? GRAPHQL_URI.replace(/^http/, 'ws');
