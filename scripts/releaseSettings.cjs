// A build for production works without these settings, but its app reaches no server, or shows made-up addresses, phone
// numbers and a bank that doesn't exist. So it stops unless each of them is set or, where there is one, its default is
// meant.
const { readFileSync } = require('node:fs');
require('./dropEmptySettings.cjs');

const SETTINGS = `${__dirname}/../src/services/settings.ts`;

const { EXPO_PUBLIC_APP_ENV, KEEP_DEFAULTS = '' } = process.env;

if (EXPO_PUBLIC_APP_ENV === 'prod') {
  // A web page talks to the host that it came from, and can keep no secret.
  const isWeb = process.argv.includes('web');
  const needed = [
    'EXPO_PUBLIC_CLIENT_ID',
    ...(isWeb ? [] : ['EXPO_PUBLIC_CLIENT_SECRET', 'EXPO_PUBLIC_API']),
  ];
  const withDefault =
    readFileSync(SETTINGS, 'utf8').match(/(?<=process\.env\.)\w+(?= \?\?)/g) ?? [];
  const kept = KEEP_DEFAULTS.split(/\s+/);
  const missing = [...needed, ...withDefault.filter((name) => !kept.includes(name))].filter(
    (name) => !(name in process.env),
  );
  if (missing.length > 0) {
    console.error(
      `A build for production lacks these settings. Where src/services/settings.ts has a default that is meant, name them in KEEP_DEFAULTS:\n${missing.join(' ')}`,
    );
    process.exit(1);
  }
}
