import { QoxButton, Text } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { useAuth } from '@/api/records/session';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { ExternalLink } from '@/widgets/links/ExternalLink';
import { openSignIn } from '@/widgets/guards';

/** What Kestrova is, what is new, and for visitors the ways in. */
export function Hero() {
  const t = useTranslate();
  const { isAuth } = useAuth();
  return (
    <View style={styles.hero}>
      <View style={styles.texts}>
        <Text size="title" aria-level={1} style={styles.title}>
          {t('landing:hero.title')}
        </Text>
        <Text style={styles.text}>{t('landing:hero.subtitle')}</Text>
        <ExternalLink href={t('landing:announcement.link')} style={styles.news}>
          <Text tone="accent" bold>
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
  return (
    <View style={styles.waysIn}>
      <View style={styles.buttons}>
        <QoxButton
          outlined
          noUpperCase
          title={t('landing:logIn')}
          style={styles.button}
          onPress={() => openSignIn()}
        />
        <QoxButton
          noUpperCase
          title={t('landing:signUp')}
          style={styles.button}
          onPress={() => NavigationService.navigate('SignUpModal')}
        />
      </View>
      <ExternalLink href={t('common:signUpCompanyLink')}>{t('landing:signUpCompany')}</ExternalLink>
    </View>
  );
}

const styles = StyleSheet.create({
  hero: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 32 },
  texts: { flex: 1 },
  title: { fontSize: 34 },
  text: { fontSize: 17 },
  news: { alignSelf: 'flex-start', marginTop: 12 },
  waysIn: { alignItems: 'center', gap: 16 },
  buttons: { flexDirection: 'row', gap: 16 },
  button: { width: 132 },
});
