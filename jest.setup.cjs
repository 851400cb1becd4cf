// Nothing leaves a test and nothing arrives: requests are answered by the test itself or fail.
global.fetch = () => Promise.reject(new Error('Network request failed'));

jest.mock('@sentry/react-native', () => ({
  addBreadcrumb: jest.fn(),
  captureException: jest.fn(),
  captureMessage: jest.fn(),
  reactNavigationIntegration: () => ({ registerNavigationContainer: () => {} }),
  setUser: jest.fn(),
}));

jest.mock('expo-notifications', () => ({ setNotificationHandler: () => {} }));

jest.mock('react-native-webview', () => 'WebView');

jest.mock('@react-native-async-storage/async-storage', () =>
  jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
