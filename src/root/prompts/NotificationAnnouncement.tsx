import { QoxButton, Text, useTheme } from 'kestrova-native-ui';
import { useEffect, useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { updateRecord } from '@/api/records/records';
import { Cover } from '../Cover';
import { useTranslate } from '@/services/i18n';
import {
  checkIsNotificationUndecided,
  getHasShownNotificationPurpose,
  PUSH_NOTIFICATION_CAPABILITY,
  setupPushNotifications,
} from '@/device/push';
import { ErrorBoundary } from '@/widgets/page/ErrorBoundary';
import { SvgNotification } from './SvgNotification';

const hasToExplain = async () =>
  PUSH_NOTIFICATION_CAPABILITY &&
  (!getHasShownNotificationPurpose() || (await checkIsNotificationUndecided()));

/**
 * Holds the screens, and tells above them what pushes are for before the system asks for the permission, which it does
 * only once.
 */
export function NotificationAnnouncement({ children }: { children: ReactNode }) {
  const [isShown, setIsShown] = useState(false);
  const t = useTranslate();
  const { palette } = useTheme();
  const { top, bottom } = useSafeAreaInsets();

  useEffect(() => {
    hasToExplain().then(setIsShown, () => {});
  }, []);

  function continueToSetup() {
    updateRecord('notification', { hasShownPurpose: true });
    setIsShown(false);
    void setupPushNotifications();
  }

  return (
    <>
      <View collapsable={false} aria-hidden={isShown} style={styles.screens}>
        {children}
      </View>
      {isShown && (
        <ErrorBoundary isQuiet>
          <Cover style={[styles.cover, { paddingTop: top, paddingBottom: bottom }]}>
            <View style={[styles.card, { borderColor: palette.primaryColor }]}>
              {/* Large type may need more than the screen, and the button is the only way on. */}
              <ScrollView style={styles.texts} contentContainerStyle={styles.content}>
                <SvgNotification />
                <Text size="heading" centred style={styles.title}>
                  {t('notification:purpose_title')}
                </Text>
                <Text tone="strong" centred style={styles.description}>
                  {t('notification:purpose_desc')}
                </Text>
              </ScrollView>
              <QoxButton title={t('continue')} onPress={continueToSetup} style={styles.button} />
            </View>
          </Cover>
        </ErrorBoundary>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  screens: { flex: 1 },
  cover: { alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  card: {
    width: 300,
    maxHeight: '100%',
    padding: 24,
    borderTopWidth: 3,
    backgroundColor: 'white',
    boxShadow: '0 1px 20px rgba(0, 0, 0, 0.3)',
  },
  texts: { flexGrow: 0 },
  content: { alignItems: 'center' },
  title: { marginTop: 8, paddingHorizontal: 16 },
  description: { marginTop: 4 },
  button: { marginTop: 16 },
});
