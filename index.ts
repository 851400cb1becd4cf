import '@expo/metro-runtime';
import { registerRootComponent } from 'expo';
import { startErrorReports, withSentry } from './src/services/errorReports';

// Before anything else of the app is loaded, so that whatever fails from here on is told.
startErrorReports();

// oxlint-disable-next-line typescript/no-require-imports
const { App } = require('./src/root/App') as typeof import('./src/root/App');

registerRootComponent(withSentry(App));
