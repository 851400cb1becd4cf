const preset = require('jest-expo/jest-preset');

/** Packages that come as modules alone, which tests can't load as they stand. */
const MODULES = '@noble';

/** @type {import('jest').Config} */
module.exports = {
  ...preset,
  // The first test that loads a screen waits for all of its modules, on a busy machine for long.
  testTimeout: 60_000,
  testMatch: ['<rootDir>/{src,packages}/**/*.test.{ts,tsx}'],
  setupFiles: [
    ...preset.setupFiles,
    'react-native-gesture-handler/jestSetup',
    '<rootDir>/jest.setup.cjs',
  ],
  transformIgnorePatterns: preset.transformIgnorePatterns.map((pattern) =>
    pattern.replace('(?!(', `(?!(${MODULES}|`),
  ),
};
