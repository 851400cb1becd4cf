const preset = require('jest-expo/jest-preset');

/** @type {import('jest').Config} */
module.exports = {
  ...preset,
  testMatch: ['<rootDir>/{src,packages}/**/*.test.{ts,tsx}'],
  setupFiles: [...preset.setupFiles, '<rootDir>/jest.setup.cjs'],
};
