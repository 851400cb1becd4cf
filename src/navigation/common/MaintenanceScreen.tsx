import {
  QoxButton,
  SvgIcon,
  SvgMaintenance,
  Text,
  useAppState,
  useTheme,
} from 'kestrova-native-ui';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { graphQLClient } from '@/api/client/client';
import { apiErrors, classify } from '@/api/client/errors';
import { graphql } from '@/api/graphql';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import type { ScreenProps } from '@/services/routes';
import { SOCIAL_PAGES, STATUS_PAGE } from '@/services/settings';
import { openUrl } from '@/widgets/links/openUrl';
import { DarkStatusBar } from '@/widgets/page/DarkStatusBar';

const SERVER_STATUS_CHECK = graphql(`
  query ServerStatusCheck {
    me {
      simpleUser {
        id
        accountLevel
      }
    }
  }
`);

/** In both languages: whoever reads this may not have got as far as choosing one. */
const NOTICE = [
  '網站正進行停站維護，造成您的不便請見諒。',
  '維護時間請查看公告，我們將盡速為您服務！',
  '',
  'The system is currently under maintenance to ensure the best trading experience.',
  'Please check the announcements for our maintenance schedule.',
  'Thank you for your understanding. We will be back soon!',
].join('\n');

const ICON_COLOR = '#F6513B';

async function leaveWhenServed() {
  const { error } = await graphQLClient.query({
    query: SERVER_STATUS_CHECK,
    fetchPolicy: 'network-only',
  });
  // With any other error the server has answered, too: the maintenance is over.
  const errors = apiErrors(error);
  const isServed = !error || (errors.length > 0 && !classify(errors).maintenance);
  if (isServed) NavigationService.dismissAll();
}

/** Covers the app while the server is being worked on, until it answers again. */
export function MaintenanceScreen({ route }: ScreenProps<'MaintenanceModal'>) {
  const t = useTranslate();
  const { fill } = useTheme().styles;
  useAppState({ onForeground: leaveWhenServed, skipFirstForeground: true });

  return (
    <ScrollView style={fill} contentContainerStyle={styles.content}>
      <DarkStatusBar />
      <View style={styles.drawing}>
        <SvgMaintenance />
      </View>
      <Text size="heading" aria-level={1} centred style={styles.title}>
        Kestrova 系統升級中
      </Text>
      <Text tone="strong" centred style={styles.message}>
        {route.params?.message || NOTICE}
      </Text>
      <QoxButton
        title="維修公告 Announcements"
        style={styles.button}
        buttonStyle={{ height: 48 }}
        textStyle={styles.buttonText}
        onPress={() =>
          NavigationService.navigateWebView(t('common:announcement'), t('common:maintenanceURL'))
        }
      />
      <View style={styles.icons}>
        {SOCIAL_PAGES.map(({ name, icon, url }) => (
          <Pressable key={name} role="link" aria-label={name} onPress={() => openUrl(url)}>
            <SvgIcon name={icon} size={50} color={ICON_COLOR} />
          </Pressable>
        ))}
      </View>
      <Text role="link" tone="link" style={styles.status} onPress={() => openUrl(STATUS_PAGE)}>
        系統狀態 System Status
      </Text>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    justifyContent: 'center',
    alignItems: 'center',
    padding: 32,
    // With room for the phone's own bar.
    paddingBottom: 80,
  },
  drawing: { marginTop: 30, marginBottom: 32 },
  title: { marginBottom: 16 },
  message: { marginBottom: 32 },
  button: { width: 343, maxWidth: '100%', marginBottom: 40 },
  buttonText: { color: 'white', fontSize: 17, fontWeight: '600' },
  icons: { flexDirection: 'row', gap: 30 },
  status: { marginTop: 50 },
});
