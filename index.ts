import '@expo/metro-runtime';
import { registerRootComponent } from 'expo';
import { startErrorReports, withSentry } from '@/app/services/errorReports';

// Before anything else of the app is loaded, so that whatever fails from here on is told.
startErrorReports();

// oxlint-disable-next-line typescript/no-require-imports
const { App } = require('@/app/App') as typeof import('@/app/App');

registerRootComponent(withSentry(App));
