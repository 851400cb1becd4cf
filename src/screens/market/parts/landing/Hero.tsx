import { QoxButton, useTheme } from 'kestrova-native-ui';
import { StyleSheet, Text, View } from 'react-native';
import { useAuth } from '@/api/records/session';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { ExternalLink } from '@/widgets/links/ExternalLink';
import { openSignIn } from '@/widgets/guards';

/** What Kestrova is, what is new, and for visitors the ways in. */
export function Hero() {
  const t = useTranslate();
  const { palette } = useTheme();
  const { isAuth } = useAuth();
  return (
    <View style={styles.hero}>
      <View style={styles.texts}>
        <Text role="heading" style={[styles.title, { color: palette.highlightedTextColor }]}>
          {t('landing:hero.title')}
        </Text>
        <Text style={[styles.text, { color: palette.textColor }]}>
          {t('landing:hero.subtitle')}
        </Text>
        <ExternalLink
          href={t('landing:announcement.link')}
          style={[styles.news, { color: palette.linkColor }]}
        >
          <Text style={{ color: palette.primaryColor, fontWeight: '500' }}>
            {t('landing:announcement.caption')}
          </Text>
          {'  '}
          {t('landing:announcement.title')}
        </ExternalLink>
      </View>
      {!isAuth && <WaysIn />}
    </View>
  );
}

function WaysIn() {
  const t = useTranslate();
  const { palette } = useTheme();
  return (
    <View style={styles.waysIn}>
      <View style={styles.buttons}>
        <QoxButton
          noUpperCase
          title={t('landing:logIn')}
          style={styles.button}
          buttonStyle={[styles.outlined, { borderColor: palette.primaryColor }]}
          textStyle={{ color: palette.primaryColor }}
          onPress={() => openSignIn()}
        />
        <QoxButton
          noUpperCase
          title={t('landing:signUp')}
          style={styles.button}
          onPress={() => NavigationService.navigate('SignUpModal')}
        />
      </View>
      <ExternalLink
        href={t('common:signUpCompanyLink')}
        style={[styles.company, { color: palette.linkColor }]}
      >
        {t('landing:signUpCompany')}
      </ExternalLink>
    </View>
  );
}

const styles = StyleSheet.create({
  hero: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 32 },
  texts: { flex: 1 },
  title: { fontSize: 34, fontWeight: '500' },
  text: { marginTop: 6, fontSize: 17 },
  news: { alignSelf: 'flex-start', marginTop: 16, fontSize: 14 },
  waysIn: { alignItems: 'center', gap: 16 },
  buttons: { flexDirection: 'row', gap: 16 },
  button: { width: 132 },
  outlined: { backgroundColor: 'transparent', borderWidth: 1, boxShadow: 'none' },
  company: { fontSize: 14 },
});
