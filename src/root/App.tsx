import './setup';
import { ApolloProvider } from '@apollo/client/react';
import { preventAutoHideAsync } from 'expo-splash-screen';
import { LogBox } from 'react-native';
import { graphQLClient } from '@/api/client/client';
import { AppRehydrated } from './AppRehydrated';
import { PrerequisiteAssets } from './PrerequisiteAssets';

void preventAutoHideAsync().catch(() => {});
LogBox.ignoreAllLogs();

export const App = () => (
  <ApolloProvider client={graphQLClient}>
    <PrerequisiteAssets>
      <AppRehydrated />
    </PrerequisiteAssets>
  </ApolloProvider>
);
