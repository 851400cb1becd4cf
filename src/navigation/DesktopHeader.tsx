import { Alert, Text, useTheme } from 'kestrova-native-ui';
import { Pressable, StyleSheet, View } from 'react-native';
import { endSession } from '@/api/operations/signOut';
import { useAuth } from '@/api/records/session';
import { translate, useTranslate } from '@/services/i18n';
import type { Target } from '@/services/routes';
import type { TextKey } from '@/texts/texts';
import { LinkTo } from '@/widgets/links/LinkTo';

type Entry = { label: TextKey } & Target;

/** Each leads to the tab's first page, as its address says, and not to what was last open in the tab. */
const TABS: Entry[] = [
  { label: 'nav:tabs.market', route: 'MarketTab', params: { screen: 'Market' } },
  { label: 'nav:tabs.yield', route: 'YieldTab', params: { screen: 'Lending' } },
  { label: 'nav:tabs.nft', route: 'NftMarketTab' },
  { label: 'nav:tabs.asset', route: 'AssetTab', params: { screen: 'Asset' } },
];

/** Tells the screens that the header opened them: it stands above them, so they need no way out. */
const fromHeader = { isFromDesktopHeader: true };

const PROFILE: Entry = {
  label: 'nav:tabs.profile',
  route: 'ProfileTab',
  params: { screen: 'Profile' },
};

const MEMBER: Entry[] = [
  {
    label: 'history:header_title',
    route: 'HistoryModal',
    params: { screen: 'History', params: fromHeader },
  },
  {
    label: 'nav:user.accountLevels',
    route: 'MemberTypeModal',
    params: { screen: 'MemberType', params: fromHeader },
  },
  PROFILE,
];

/** Whoever has yet to confirm the address is let into neither the history nor the levels. */
const UNCONFIRMED: Entry[] = [
  { label: 'email_confirmation:nav_title', route: 'EmailVerificationModal', params: fromHeader },
  PROFILE,
];

const VISITOR: Entry[] = [
  { label: 'landing:logIn', route: 'SignInModal', params: { screen: 'SignIn' } },
  { label: 'landing:signUp', route: 'SignUpModal' },
];

const askToSignOut = () =>
  Alert.confirm(translate('common:signOut_confirmation'), '', {
    positive: { text: translate('common:signOut'), onPress: () => endSession('DesktopHeader') },
    negative: { text: translate('common:cancel') },
  });

/** The wide page's way around, in place of the tab bar. */
export function DesktopHeader() {
  const t = useTranslate();
  const { palette } = useTheme();
  const { isAuth, isActivated } = useAuth();
  const member = isActivated === false ? UNCONFIRMED : MEMBER;
  return (
    <View role="navigation" style={[styles.header, { borderColor: palette.divider }]}>
      <LinkTo routeName="Landing">
        <Text tone="accent" bold style={styles.logo}>
          Kestrova
        </Text>
      </LinkTo>
      {TABS.map((entry) => (
        <HeaderLink key={entry.label} {...entry} />
      ))}
      <View style={styles.gap} />
      {(isAuth ? member : VISITOR).map((entry) => (
        <HeaderLink key={entry.label} {...entry} />
      ))}
      {isAuth && (
        <Pressable role="button" style={styles.link} onPress={askToSignOut}>
          <Text tone="strong">{t('nav:user.logOut')}</Text>
        </Pressable>
      )}
    </View>
  );
}

function HeaderLink({ label, route, params }: Entry) {
  const t = useTranslate();
  const { palette } = useTheme();
  return (
    <LinkTo
      routeName={route}
      params={params}
      style={styles.link}
      hoverStyle={{ backgroundColor: palette.primaryBgColor }}
    >
      <Text tone="strong">{t(label)}</Text>
    </LinkTo>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    minHeight: 64,
    paddingHorizontal: 24,
    backgroundColor: 'white',
    borderBottomWidth: 1,
  },
  logo: { marginRight: 24, fontSize: 24, letterSpacing: -0.5 },
  gap: { flex: 1 },
  link: { paddingHorizontal: 12, paddingVertical: 8, borderRadius: 4 },
});
