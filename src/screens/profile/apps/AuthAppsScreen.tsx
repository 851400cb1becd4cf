import {
  Alert,
  formatTime,
  QoxList,
  QoxListItem,
  showSnackBar,
  Text,
  useResponsive,
} from 'kestrova-native-ui';
import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslate } from '@/services/i18n';
import { NobodyPicture, RemovePicture } from '@/widgets/contacts/pictures';
import { blocking, useSubmit } from '@/widgets/form/useSubmit';
import { Loaded } from '@/widgets/page/Loaded';
import { Screen } from '@/widgets/page/Screen';
import { deleteAuthApp, useAuthApps } from './operations';

const SCREEN = 'AuthAppsScreen';

/** The outside applications that may act for the member, and the way to stop them. */
export function AuthAppsScreen() {
  const apps = useAuthApps(SCREEN);
  return (
    <Screen kind="list">
      <Loaded query={apps}>
        {(granted) => (
          <QoxList
            data={granted}
            keyExtractor={({ clientId }) => clientId}
            ListHeaderComponent={granted.length > 0 ? <Description /> : undefined}
            renderItem={({ item }) => <AppRow {...item} onRevoked={() => void apps.refetch()} />}
            ListEmptyComponent={<NoApps />}
            contentContainerStyle={styles.list}
          />
        )}
      </Loaded>
    </Screen>
  );
}

function Description() {
  const t = useTranslate();
  const { isDesktop } = useResponsive();
  return (
    <Text centred={isDesktop} style={styles.description}>
      {t('auth_apps:desc')}
    </Text>
  );
}

type App = NonNullable<ReturnType<typeof useAuthApps>['data']>[number];

function AppRow({ clientId, name, grantedAt, onRevoked }: App & { onRevoked: () => void }) {
  const t = useTranslate();
  const { submit, isSubmitting } = useSubmit(async () => {
    const question = t('auth_apps:delete_confirm_desc', { name: name ?? '' });
    const answers = { yes: t('delete'), isDestructive: true };
    if (!(await Alert.ask(t('auth_apps:delete_confirm_title'), question, answers))) return;
    if (!(await blocking(deleteAuthApp(SCREEN, { cid: clientId })))) return;
    showSnackBar(t('auth_apps:deleted_success'), { status: 'success' });
    onRevoked();
  });
  const date = grantedAt ? formatTime(Number(grantedAt), 'YYYY-MM-DD') : '-';
  return (
    <QoxListItem allowsSelection={false}>
      <View style={styles.row}>
        <View style={styles.texts}>
          <Text tone="strong" bold>
            {name}
          </Text>
          <Text size="small">{t('auth_apps:created_date', { date })}</Text>
        </View>
        <Pressable
          role="button"
          aria-label={`${t('delete')} ${name}`}
          disabled={isSubmitting}
          onPress={() => void submit()}
          style={[styles.remove, isSubmitting && styles.removing]}
        >
          <RemovePicture />
        </Pressable>
      </View>
    </QoxListItem>
  );
}

function NoApps() {
  const t = useTranslate();
  return (
    <View style={styles.empty}>
      <NobodyPicture />
      <Text centred>{t('auth_apps:no_record')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 1 },
  description: { padding: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 12 },
  texts: { flex: 1, gap: 4 },
  // Room for a finger, which takes none in the row.
  remove: { margin: -12, padding: 12 },
  removing: { opacity: 0.3 },
  empty: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 32, padding: 64 },
});
