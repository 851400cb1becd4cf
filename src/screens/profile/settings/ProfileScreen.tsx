import Constants from 'expo-constants';
import { Alert, DEVICE_LAYOUT, QoxList, QoxListItem, SvgIcon, useTheme } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { endSession } from '@/api/operations/signOut';
import { useProfile, useUserProfilesCache } from '@/api/profile';
import { useRecord } from '@/api/records/records';
import { useAuth } from '@/api/records/session';
import { useStream } from '@/api/stream/StreamProvider';
import { translate, useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { AvatarRenderer } from '@/widgets/avatar/AvatarRenderer';
import { openSignIn } from '@/widgets/guards';
import { Loaded } from '@/widgets/page/Loaded';
import { Screen } from '@/widgets/page/Screen';
import { useOnReturn } from '@/widgets/page/useOnReturn';
import { ProfileHeader } from './parts/ProfileHeader';
import { keyOf, sectionsFor, type Reader, type Row } from './rows';

/** The member, and everything that can be set. */
export function ProfileScreen() {
  const t = useTranslate();
  const { isAuth } = useAuth();
  const preference = useRecord('preference');
  const { data, loading: isLoading } = useUserProfilesCache();
  const { getStatus } = useStream();
  const version = Constants.expoConfig?.version ?? '';
  const reader = { isAuth, user: data.user, isLoading, preference, getStatus, version };
  const sections = sectionsFor(reader).map(({ data: rows, note }) => ({
    data: rows,
    footerTitle: note && t(note),
  }));
  return (
    <Screen kind="list" header={{ headerLeft: null }}>
      <QoxList
        sectionType="grouped"
        sections={sections}
        keyExtractor={keyOf}
        renderItem={({ item }) => <SettingRow row={item} reader={reader} />}
        ListHeaderComponent={isAuth ? <Member /> : <Guest />}
        ListFooterComponent={isAuth ? <WaysOut /> : undefined}
        contentContainerStyle={styles.list}
      />
    </Screen>
  );
}

function SettingRow({ row, reader }: { row: Row; reader: Reader }) {
  const t = useTranslate();
  const { title, detail, icon, leavesApp, testID } = row;
  const value = row.value?.(reader, t);
  const isSwitch = typeof value === 'boolean';
  return (
    <QoxListItem
      text={typeof title === 'string' ? t(title) : title.name}
      detailText={detail && t(detail)}
      iconView={<SvgIcon name={icon} size={24} />}
      value={value}
      disabled={row.isDisabled?.(reader)}
      onValueChange={(isOn) => row.change?.(isOn, reader)}
      allowsSelection={!isSwitch}
      onPress={() => void row.open?.(reader)}
      accessoryType={leavesApp ? 'none' : 'disclosureIndicator'}
      testID={testID}
    />
  );
}

/** The head of the page, which the server is asked for at every visit. */
function Member() {
  const known = useUserProfilesCache().data;
  const profile = useProfile({ skipCache: true });
  useOnReturn(() => void profile.refetch());
  return (
    <Loaded query={profile} placeholder={<ProfileHeader user={known.user} isLoading />}>
      {({ user }) => <ProfileHeader user={user} />}
    </Loaded>
  );
}

function Guest() {
  const t = useTranslate();
  const { palette } = useTheme();
  return (
    <View style={styles.guest}>
      <QoxListItem
        text={`${t('common:signIn')} / ${t('common:signUp')}`}
        textStyle={{ color: palette.highlightedTextColor, fontWeight: '500' }}
        iconView={<AvatarRenderer />}
        accessoryType="disclosureIndicator"
        onPress={() => openSignIn()}
        testID="btn_signin_signup"
      />
    </View>
  );
}

async function signOut() {
  const question = translate('common:signOut_confirmation');
  const yes = translate('common:signOut');
  if (!(await Alert.ask(question, '', { yes, isDestructive: true }))) return;
  endSession('ProfileScreen');
  NavigationService.reset('ProfileTab');
}

/** Signing out, which a wide page has in its header, and leaving for good. */
function WaysOut() {
  const t = useTranslate();
  const { palette } = useTheme();
  return (
    <View style={styles.waysOut}>
      {DEVICE_LAYOUT.isMobile && (
        <QoxListItem
          text={t('common:signOut')}
          itemType="button"
          textStyle={styles.signOut}
          style={{ backgroundColor: palette.errorColor }}
          onPress={() => void signOut()}
        />
      )}
      <QoxListItem
        text={t('profile:delete_account')}
        itemType="button"
        textStyle={styles.deletion}
        style={{ backgroundColor: palette.primaryBgColor }}
        onPress={() => NavigationService.navigate('Deletion')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { paddingBottom: 64 },
  guest: { marginTop: 40 },
  waysOut: { gap: 16, marginTop: 32 },
  signOut: { color: 'white' },
  deletion: { color: '#696969', textDecorationLine: 'underline' },
});
