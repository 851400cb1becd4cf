import Constants from 'expo-constants';
import { IS_LOCAL, switchByAppEnv } from './environment';
import { API_SERVER, STREAM_SERVER } from './settings';

/** Whoever serves a local build's code also serves its data. */
const sandbox = () => `http://${Constants.expoConfig?.hostUri?.split('/')[0] ?? 'localhost:8080'}`;

const API = switchByAppEnv({
  prod: 'https://api.kestrova.example',
  dev: 'https://api.development.kestrova.example',
  defaultValue: 'https://api.staging.kestrova.example',
});

export const GRAPHQL_URI = IS_LOCAL ? sandbox() : (API_SERVER ?? API);

export const WEBSOCKET_URI = STREAM_SERVER ?? GRAPHQL_URI.replace(/^http/, 'ws');
