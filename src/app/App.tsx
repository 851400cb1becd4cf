/*
 * Puts the providers around the app. The setup import stands first because it configures the kit
 * as it loads, ahead of the modules below.
 */
import './setup';
import { ApolloProvider } from '@apollo/client/react';
import { preventAutoHideAsync } from 'expo-splash-screen';
import { useEffect } from 'react';
import { LogBox } from 'react-native';
import { graphQLClient } from '@/api/client/client';
import { AppRehydrated } from './AppRehydrated';
import { PrerequisiteAssets } from './PrerequisiteAssets';
import { warnOnTablet } from './warnOnTablet';

// Called on load, before the first render, so the splash screen isn't hidden too early.
void preventAutoHideAsync().catch(() => {});
LogBox.ignoreAllLogs();

export function App() {
  useEffect(() => void warnOnTablet(), []);
  return (
    <ApolloProvider client={graphQLClient}>
      <PrerequisiteAssets>
        <AppRehydrated />
      </PrerequisiteAssets>
    </ApolloProvider>
  );
}
