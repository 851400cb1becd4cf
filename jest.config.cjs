const preset = require('jest-expo/jest-preset');

/** Packages that come as modules alone, which tests can't load as they stand. */
const MODULES = '@noble';

/** @type {import('jest').Config} */
module.exports = {
  ...preset,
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
