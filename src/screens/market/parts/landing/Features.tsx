import { Text, useTheme } from 'kestrova-native-ui';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/services/i18n';
import { ExternalLink } from '@/widgets/links/ExternalLink';

/** What speaks for Kestrova, and where its app is to be had. */
export function Features() {
  const t = useTranslate();
  return (
    <View style={styles.features}>
      <Feature
        title={t('landing:features.feature1.title')}
        texts={[t('landing:features.feature1.desc')]}
      />
      <Feature
        title={t('landing:features.feature2.title')}
        texts={[t('landing:features.feature2.desc')]}
      />
      <Feature
        title={t('landing:features.feature3.title')}
        texts={[t('landing:features.feature3.desc1'), t('landing:features.feature3.desc2')]}
      >
        <ExternalLink href={t('landing:features.feature3.tolven_ws_link')}>
          {t('landing:features.feature3.more')}
        </ExternalLink>
      </Feature>
      <Feature
        title={t('landing:features.download.title1')}
        texts={[t('landing:features.download.title2')]}
      >
        <ExternalLink href={t('landing:features.download.appstore')}>App Store</ExternalLink>
        <ExternalLink href={t('landing:features.download.playstore')}>Google Play</ExternalLink>
      </Feature>
    </View>
  );
}

type FeatureProps = { title: string; texts: string[]; children?: ReactNode };

function Feature({ title, texts, children }: FeatureProps) {
  const { palette } = useTheme();
  return (
    <View style={[styles.feature, { backgroundColor: palette.primaryBgColor }]}>
      <Text size="heading">{title}</Text>
      {texts.map((text) => (
        <Text key={text} style={styles.text}>
          {text}
        </Text>
      ))}
      <View style={styles.links}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  features: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, marginTop: 28 },
  feature: { flexGrow: 1, flexBasis: 270, gap: 8, padding: 24, borderRadius: 8 },
  // A point smaller, so that no card ends a line with a single word.
  text: { fontSize: 14 },
  links: { flexDirection: 'row', gap: 16 },
});
