// Without these settings the app works, but shows made-up addresses, phone numbers and a bank that doesn't exist. So a
// build for production stops unless each of them is set, or its default is meant.
const { readFileSync } = require('node:fs');

const SETTINGS = `${__dirname}/../src/services/settings.ts`;

const { EXPO_PUBLIC_APP_ENV, KEEP_DEFAULTS = '' } = process.env;

if (EXPO_PUBLIC_APP_ENV === 'prod') {
  // All that have a default.
  const names = readFileSync(SETTINGS, 'utf8').match(/(?<=process\.env\.)\w+(?= \?\?)/g) ?? [];
  const settled = [...Object.keys(process.env), ...KEEP_DEFAULTS.split(/\s+/)];
  const missing = names.filter((name) => !settled.includes(name));
  if (missing.length > 0) {
    console.error(
      `A build for production lacks these settings. Where the default is meant, name them in KEEP_DEFAULTS:\n${missing.join(' ')}`,
    );
    process.exit(1);
  }
}
