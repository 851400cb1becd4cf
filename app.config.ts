import type { ExpoConfig } from 'expo/config';
import { version } from './package.json';

/** What a build is. What it is told from outside (addresses, keys) is listed in src/app/services/settings.ts. */
const config: ExpoConfig = {
  name: 'Kestrova',
  slug: 'kestrova',
  scheme: 'kestrova',
  version,
  platforms: ['ios', 'android', 'web'],
  icon: './src/assets/images/icon.png',
  // The width at the start decides on the layout: a phone held sideways would get the desktop's until it is closed.
  orientation: 'portrait',
  // Tablets are served by the web site.
  ios: { bundleIdentifier: 'com.kestrova.kestrova', supportsTablet: false },
  android: { package: 'com.kestrova.kestrova' },
  web: {
    bundler: 'metro',
    output: 'single',
    name: 'Kestrova',
    favicon: './src/assets/images/icon.png',
  },
  plugins: [
    'expo-font',
    'expo-localization',
    'expo-secure-store',
    ['expo-local-authentication', { faceIDPermission: 'Unlock Kestrova with Face ID.' }],
    'expo-notifications',
    [
      'expo-splash-screen',
      { image: './src/assets/images/splash.png', imageWidth: 160, backgroundColor: '#ee5457' },
    ],
  ],
  // Where installed apps find newer code; without an address they keep what they came with.
  updates: { url: process.env.UPDATES_URL },
  // Newer code runs only in the version that it was made for, whose native part it knows.
  runtimeVersion: { policy: 'appVersion' },
  extra: {
    kxCodeVersion: process.env.CODE_VERSION,
    // The push service's project; without one no phone gets a push token.
    eas: { projectId: process.env.PUSH_PROJECT_ID },
  },
  experiments: {
    reactCompiler: true,
    // What only some areas share loads with them, and not with the first page.
    chunking: { mode: 'granular' },
  },
};

export default config;
