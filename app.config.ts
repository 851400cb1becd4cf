import type { ExpoConfig } from 'expo/config';
import './scripts/dropEmptySettings.cjs';
import { version } from './package.json';

const {
  BUILD_NUMBER = '1',
  EXPO_PUBLIC_PRODUCTION_WEB = 'https://www.kestrova.example',
  EXPO_PUBLIC_STAGING_WEB = 'https://staging.kestrova.example',
} = process.env;

const RED = '#ee5457';

const SITES = [EXPO_PUBLIC_PRODUCTION_WEB, EXPO_PUBLIC_STAGING_WEB].map((url) => new URL(url).host);

/** How the web addresses begin that an installed app opens. The site's other pages stay with the browser. */
const SHARED_PATHS = [
  '/api_auth /asset /auth_apps /bank/ /changePassword /contact_us /country/ /docs/fees-limits',
  '/email/ /forgotPassword /freeze/ /history /invoice /market /member/ /mfa /nft_market',
  '/notification/setting /partner/ /payment/ /pending_order /phone/bill /profile /progress',
  '/qrcode_scanner /receive /recurring_requests /redemption /sign_in /sign_up /signup/success',
  '/stake /trade /unlock /unstake /usd_bank /user/ /users/ /yield',
  '/app/asset /app/payment /app/profile /app/sign_ /app/trade /app/user /app/yield',
].flatMap((paths) => paths.split(' '));

/** What a phone says when the app asks for something. */
const REASONS = {
  en: {
    camera: 'Take a selfie with your ID and scan QR codes.',
    faceId: 'Unlock Kestrova with Face ID.',
    microphone: 'Kestrova never records sound.',
    photos: 'Choose a picture of your ID.',
  },
  'zh-Hant': {
    camera: '拍攝您與證件的自拍照，以及掃描 QR 碼。',
    faceId: '使用 Face ID 解鎖 Kestrova。',
    microphone: 'Kestrova 絕不錄音。',
    photos: '選擇您的證件照片。',
  },
};

const { camera, faceId, microphone, photos } = REASONS.en;

/** What a build is. What it is told from outside (addresses, keys) is listed in src/services/settings.ts. */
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
  ios: {
    bundleIdentifier: 'com.kestrova.kestrova',
    buildNumber: BUILD_NUMBER,
    supportsTablet: false,
    associatedDomains: SITES.map((host) => `applinks:${host}`),
    // Nothing but connections is encrypted, which needs no export papers.
    config: { usesNonExemptEncryption: false },
  },
  android: {
    package: 'com.kestrova.kestrova',
    // What the app has stored names its member, and is of no use on another phone.
    allowBackup: false,
    versionCode: Number(BUILD_NUMBER),
    adaptiveIcon: {
      foregroundImage: './src/assets/images/adaptive.png',
      monochromeImage: './src/assets/images/adaptive.png',
      backgroundColor: RED,
    },
    // The push service's file for this app; without one no Android phone gets a push token.
    googleServicesFile: process.env.ANDROID_PUSH_FILE,
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        category: ['BROWSABLE', 'DEFAULT'],
        data: [
          ...SITES.map((host) => ({ scheme: 'https', host })),
          ...SHARED_PATHS.map((pathPrefix) => ({ pathPrefix })),
        ],
      },
    ],
    // Libraries bring these: to record, to draw over other apps, and to change the brightness of the whole phone.
    blockedPermissions: [
      'android.permission.RECORD_AUDIO',
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.WRITE_SETTINGS',
    ],
  },
  locales: Object.fromEntries(
    Object.entries(REASONS).map(([language, reasons]) => [
      language,
      {
        ios: {
          NSCameraUsageDescription: reasons.camera,
          NSFaceIDUsageDescription: reasons.faceId,
          NSMicrophoneUsageDescription: reasons.microphone,
          NSPhotoLibraryUsageDescription: reasons.photos,
        },
      },
    ]),
  ),
  web: {
    bundler: 'metro',
    output: 'single',
    name: 'Kestrova',
    favicon: './src/assets/images/icon.png',
  },
  plugins: [
    './scripts/recentApps.cjs',
    'expo-font',
    ['expo-localization', { supportedLocales: Object.keys(REASONS) }],
    'expo-secure-store',
    ['expo-local-authentication', { faceIDPermission: faceId }],
    ['expo-notifications', { icon: './src/assets/images/notification.png', color: RED }],
    // Each of these could record. The app never does, but Apple wants a reason for whatever is linked in.
    ['expo-camera', { cameraPermission: camera, microphonePermission: microphone }],
    [
      'expo-image-picker',
      { cameraPermission: camera, photosPermission: photos, microphonePermission: microphone },
    ],
    ['expo-audio', { microphonePermission: microphone }],
    [
      'expo-splash-screen',
      { image: './src/assets/images/splash.png', imageWidth: 160, backgroundColor: RED },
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
