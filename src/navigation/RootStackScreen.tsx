import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { DEVICE_LAYOUT, themes } from 'kestrova-native-ui';
import { Suspense, useEffect, useRef } from 'react';
import { Platform, View } from 'react-native';
import { Analytics } from '@/services/analytics';
import { addBreadcrumb, traceNavigation } from '@/services/errorReports';
import { NavigationService } from '@/services/navigation';
import { plainParams } from '@/services/plainParams';
import { ErrorBoundary } from '@/widgets/page/ErrorBoundary';
import { LINKING_CONFIG } from './links';
import { loadAhead } from './loadAhead';
import { page } from './page';
import { RootStack } from './RootStack';
import { warnOfSelfXss } from './warnOfSelfXss';

const { navigationRef } = NavigationService;
const { palette } = themes.light;
const RootNavigator = RootStack.getComponent();
const DesktopHeader = page(() => import('./DesktopHeader'), 'DesktopHeader');

const regular = { fontFamily: 'Roboto', fontWeight: '400' } as const;
const medium = { fontFamily: 'Roboto-Medium', fontWeight: '500' } as const;

const theme = {
  ...DefaultTheme,
  fonts: { regular, medium, bold: medium, heavy: medium },
  colors: {
    ...DefaultTheme.colors,
    background: palette.primaryBgColor,
    card: palette.navigationBarColor,
  },
};

/** Holds every screen, and tells analytics and the error reports which one is shown. */
export function RootStackScreen() {
  const lastName = useRef('');
  useEffect(warnOfSelfXss, []);

  function trackRoute() {
    const { name = '', params } = navigationRef.getCurrentRoute() ?? {};
    if (name && name !== lastName.current) {
      Analytics.hitPage({ pageName: name });
      addBreadcrumb({
        category: 'navigate',
        message: `navigate from "${lastName.current}" to "${name}"`,
        data: plainParams(params),
      });
    }
    lastName.current = name;
  }

  function start() {
    traceNavigation(navigationRef);
    NavigationService.checkQueuedNavigation();
    trackRoute();
    loadAhead();
  }

  return (
    <NavigationContainer
      ref={navigationRef}
      linking={LINKING_CONFIG}
      theme={theme}
      documentTitle={{ enabled: Platform.OS === 'web', formatter: documentTitle }}
      // A route that isn't below the focused one is looked for in the whole tree.
      navigationInChildEnabled
      onReady={start}
      onStateChange={trackRoute}
    >
      {!DEVICE_LAYOUT.isMobile && (
        // The page below stays where it is, however often the header has to be asked for.
        <View style={{ minHeight: 64 }}>
          <ErrorBoundary isQuiet>
            <Suspense fallback={null}>
              <DesktopHeader />
            </Suspense>
          </ErrorBoundary>
        </View>
      )}
      <View role="main" style={{ flex: 1 }}>
        <RootNavigator />
      </View>
    </NavigationContainer>
  );
}

const documentTitle = ({ title = '' }: { title?: string } = {}) =>
  [title, !title.includes('Kestrova') && 'Kestrova'].filter(Boolean).join(' | ');
