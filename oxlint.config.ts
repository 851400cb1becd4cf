import { readdirSync } from 'node:fs';
import { defineConfig, type OxlintOverride } from 'oxlint';

/** Who may know whom: a room may use those that stand before it, and nobody else's inside. */
const ROOMS = ['services', 'api', 'device', 'widgets', 'screens', 'navigation', 'root'];

type Ban = { regex: string; allowImportNames?: string[]; message: string };

const KIT: Ban = {
  regex: '^kestrova-native-ui/',
  message: 'Take it from the kit itself, which knows where its parts are.',
};

/** An import of one of these rooms, in whatever way it is written. */
const into = (rooms: string[], message: string): Ban => ({
  regex: `^(@|(\\.\\./)+(src/)?)/?(${rooms.join('|')})(/|$)`,
  message,
});

const OUTSIDE = into(
  ['sandbox', 'e2e', 'phones', 'bench', 'scripts'],
  'What builds and tries the app is no part of it.',
);

const WHOLE_KIT = {
  name: 'kestrova-native-ui',
  importNames: ['*'],
  message: 'Name what you take: the build finds the module behind each name.',
};

const NATIVE = {
  name: 'react-native',
  importNames: ['Alert', 'Clipboard', 'InteractionManager', 'SafeAreaView'],
  message:
    'It fails on one of the platforms: the kit and react-native-safe-area-context have better ones.',
};

const NATIVE_TEXT = {
  name: 'react-native',
  importNames: ['Text'],
  message: "The kit's `Text` has the app's sizes and colours.",
};

const banned = (...patterns: Ban[]): OxlintOverride['rules'] => ({
  'no-restricted-imports': [
    'error',
    { paths: [NATIVE, NATIVE_TEXT, WHOLE_KIT], patterns: [KIT, OUTSIDE, ...patterns] },
  ],
});

const AREAS = readdirSync(new URL('src/screens', import.meta.url));

export default defineConfig({
  plugins: ['typescript', 'react', 'import', 'unicorn', 'oxc', 'promise'],
  categories: { correctness: 'error' },
  ignorePatterns: ['dist', 'android', 'ios', '**/schema.types.d.ts'],
  rules: {
    'import/no-cycle': 'error',
    'typescript/no-unnecessary-type-assertion': 'error',
    'typescript/no-floating-promises': [
      'error',
      { allowForKnownSafeCalls: [{ from: 'package', name: ['test'], package: 'node:test' }] },
    ],
  },
  overrides: [
    { files: ['src/**'], rules: banned() },
    {
      files: ['src/texts/**'],
      rules: banned(into(ROOMS.slice(1), 'The texts know nothing of what stands above them.')),
    },
    ...ROOMS.slice(0, -1).map((room, index) => ({
      files: [`src/${room}/**`],
      rules: banned(into(ROOMS.slice(index + 1), `${room} knows nothing of what stands above it.`)),
    })),
    {
      files: ['src/screens/**'],
      rules: banned(
        into(['screens', 'navigation', 'root'], 'An area never reaches into another.'),
        into(
          AREAS,
          'An area never reaches into another: what they share belongs in widgets or api.',
        ),
      ),
    },
    {
      files: ['src/navigation/**'],
      rules: banned(into(['root'], 'The root holds the navigation, which knows nothing of it.'), {
        regex: '^@/screens/',
        allowImportNames: ['MarketScreen', 'marketHeader'],
        message:
          'A screen that is imported as such is in the first load: page() loads it when it opens.',
      }),
    },
    {
      files: ['src/**', 'packages/**'],
      rules: {
        'no-restricted-properties': [
          'error',
          { property: 'toSorted', message: "The phones' engine lacks it: slice().sort() does it." },
        ],
      },
    },
    {
      files: ['packages/**'],
      rules: {
        'no-restricted-imports': [
          'error',
          { patterns: [OUTSIDE, into([...ROOMS, 'texts'], 'The kit knows nothing of the app.')] },
        ],
      },
    },
  ],
});
