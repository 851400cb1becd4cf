import '@expo/metro-runtime';
// The library's own index brings much that a page never uses.
import registerRootComponent from 'expo/src/launch/registerRootComponent';
import { startErrorReports, withSentry } from './src/services/errorReports';

// Before anything else of the app is loaded, so that whatever fails from here on is told.
startErrorReports();

// oxlint-disable-next-line typescript/no-require-imports
if (__DEV__) (require('@expo/log-box') as typeof import('@expo/log-box')).setupLogBox();

// oxlint-disable-next-line typescript/no-require-imports
(require('./src/services/earlyTexts') as typeof import('./src/services/earlyTexts')).requestTexts();

// oxlint-disable-next-line typescript/no-require-imports
const { App } = require('./src/root/App') as typeof import('./src/root/App');

registerRootComponent(withSentry(App));
