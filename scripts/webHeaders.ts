import './dropEmptySettings.cjs';

const {
  BOT_CHECK_KEY,
  BOT_CHECK_HOSTS = 'https://www.google.com/recaptcha/ https://www.gstatic.com/recaptcha/ https://recaptcha.google.com/recaptcha/',
  EXPO_PUBLIC_STREAM,
  EXPO_PUBLIC_ANALYTICS,
  EXPO_PUBLIC_ERROR_REPORTS,
  EXPO_PUBLIC_BEACON_EXPLORER = 'https://beacon.explorer.example',
} = process.env;

/** Who tells people from machines when they sign in. The first of the hosts has the script. */
export const BOT_CHECK = BOT_CHECK_KEY
  ? { key: BOT_CHECK_KEY, hosts: BOT_CHECK_HOSTS.split(' ') }
  : undefined;

const policy = (rules: Record<string, string[]>) =>
  Object.entries(rules)
    .map(([name, sources]) => [name, ...sources].join(' '))
    .join('; ');

const SELF = "'self'";
const ANYWHERE = [SELF, 'https:', 'data:', 'blob:'];

/** Whom else the page talks to. */
const SERVICES = [
  EXPO_PUBLIC_STREAM,
  EXPO_PUBLIC_ANALYTICS,
  EXPO_PUBLIC_ERROR_REPORTS,
  EXPO_PUBLIC_BEACON_EXPLORER,
].flatMap((address) => (address ? new URL(address).origin : []));

const SAFE = {
  'X-Content-Type-Options': 'nosniff',
  'Referrer-Policy': 'strict-origin',
  'Strict-Transport-Security': 'max-age=31536000',
  'Cache-Control': 'no-cache',
};

/** For folders in which a name holds a digest of the content, and never gets another one. */
const KEPT = { ...SAFE, 'Cache-Control': 'public, max-age=31536000, immutable' };

/**
 * What the host of a web build has to send along, by path or folder; `*` stands for all the others. The page keeps its
 * member's tokens, so that no foreign script may ever run in it. Pictures, sounds and models may come from anywhere.
 */
export const WEB_HEADERS = {
  '/_expo/': KEPT,
  '/assets/': KEPT,
  '*': {
    ...SAFE,
    // Going back, a browser would show what a member who has signed out since had left on the page.
    'Cache-Control': 'no-store',
    // A page that opened the app could show another one in its place later.
    'Cross-Origin-Opener-Policy': 'same-origin',
    'Content-Security-Policy': policy({
      'default-src': [SELF],
      'script-src': [SELF, "'wasm-unsafe-eval'", ...(BOT_CHECK?.hosts ?? [])],
      'style-src': [SELF, "'unsafe-inline'"],
      'img-src': ANYWHERE,
      'media-src': ANYWHERE,
      'connect-src': [SELF, 'data:', 'blob:', ...SERVICES, ...(BOT_CHECK?.hosts ?? [])],
      'frame-src': [SELF, ...(BOT_CHECK?.hosts ?? [])],
      'object-src': ["'none'"],
      'base-uri': ["'none'"],
      'form-action': ["'none'"],
      'frame-ancestors': ["'none'"],
    }),
  },
  // It is too large to come anew each time.
  '/model_viewer.js': SAFE,
  // It shows strangers' models, and gets neither the app's address nor its storage.
  '/model_viewer.html': {
    ...SAFE,
    'Content-Security-Policy': policy({
      sandbox: ['allow-scripts'],
      'default-src': ["'none'"],
      // Compressed models are unpacked beside the page, by code that makes code.
      'script-src': [SELF, "'unsafe-eval'"],
      'worker-src': ['blob:'],
      'style-src': ["'unsafe-inline'"],
      'img-src': ANYWHERE,
      'connect-src': ANYWHERE,
      'frame-ancestors': [SELF],
    }),
  },
};
