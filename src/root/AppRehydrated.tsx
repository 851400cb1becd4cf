import { StatusBar } from 'expo-status-bar';
import { hideAsync } from 'expo-splash-screen';
import { Overlays, ThemeContext, themes } from 'kestrova-native-ui';
import { useEffect } from 'react';
import { View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { windowMetrics } from './windowMetrics';
import { getRecord } from '@/api/records/records';
import { StreamDataProvider } from '@/api/stream/StreamProvider';
import { RootStackScreen } from '@/navigation/RootStackScreen';
import { PendingOrderWatch } from '@/widgets/orders/PendingOrderWatch';
import { ErrorBoundary } from '@/widgets/page/ErrorBoundary';
import { LockScreen } from './lock';
import { NotificationAnnouncement, TermsOfUse } from './prompts';
import { Analytics } from '@/services/analytics';
import { useStartChecks } from './startChecks';
import { useTappedNotification } from './tappedNotification';
import { warnOnTablet } from './warnOnTablet';

/** The app, once its state is restored. What stands later is drawn above what stands earlier. */
export function AppRehydrated() {
  useStartChecks();
  useTappedNotification();
  useEffect(() => {
    Analytics.setFirebaseUserProperty('currency', getRecord('preference').fiatCurrency);
    void warnOnTablet();
  }, []);

  return (
    <ThemeContext value={themes.light}>
      <SafeAreaProvider initialMetrics={windowMetrics}>
        <StreamDataProvider>
          <StatusBar style="light" />
          <ErrorBoundary isQuiet>
            <PendingOrderWatch />
          </ErrorBoundary>
          <LockScreen>
            <Overlays>
              <NotificationAnnouncement>
                <View style={{ flex: 1 }} onLayout={() => void hideAsync().catch(() => {})}>
                  <ErrorBoundary>
                    <RootStackScreen />
                  </ErrorBoundary>
                </View>
              </NotificationAnnouncement>
              <ErrorBoundary isQuiet>
                <TermsOfUse />
              </ErrorBoundary>
            </Overlays>
          </LockScreen>
        </StreamDataProvider>
      </SafeAreaProvider>
    </ThemeContext>
  );
}
