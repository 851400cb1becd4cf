import { Drawing, QoxButton, Text, useResponsive } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/services/i18n';
import { LENDING_CAMPAIGN_SITE_LINK } from '@/services/sitePages';
import { openSignIn } from '@/widgets/guards';
import { ExternalLink } from '@/widgets/links/ExternalLink';
import { WELCOME } from './welcomeArt';

/** Tells visitors how coins gain something. */
export function Welcome() {
  const t = useTranslate();
  const { isDesktop } = useResponsive();
  const steps = [
    { title: t('yield:welcome.step1'), description: t('yield:welcome.step1_desc') },
    { title: t('yield:welcome.step2'), description: t('yield:welcome.step2_desc') },
  ];
  return (
    <View style={[styles.panel, isDesktop && styles.wide]}>
      <Drawing art={WELCOME} width={isDesktop ? 194 : 127} height={isDesktop ? 183 : 120} />
      <View style={styles.words}>
        {isDesktop && <Text size="title">{t('yield:welcome.title')}</Text>}
        <View style={[styles.steps, isDesktop && styles.besides]}>
          {steps.map(({ title, description }) => (
            <View key={title}>
              <Text tone="strong" bold>
                {title}
              </Text>
              <Text size="small">{description}</Text>
            </View>
          ))}
        </View>
        <View style={styles.ways}>
          <QoxButton
            title={t('yield:welcome.buy_button')}
            noUpperCase
            onPress={() => openSignIn()}
          />
          {isDesktop && (
            <ExternalLink href={LENDING_CAMPAIGN_SITE_LINK} tone="strong">
              {t('yield:how_this_works')}
            </ExternalLink>
          )}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 20 },
  wide: { flexDirection: 'row-reverse', justifyContent: 'space-between' },
  words: { flex: 1, gap: 12 },
  steps: { gap: 8 },
  besides: { flexDirection: 'row', gap: 28 },
  ways: { flexDirection: 'row', alignItems: 'center', gap: 20 },
});
