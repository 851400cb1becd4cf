import { Drawing, Text, useResponsive } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/services/i18n';
import { BANNER } from './pictures';
import { Section } from './Section';

export function Header() {
  const t = useTranslate();
  const { isDesktop } = useResponsive();
  return (
    <Section ground="#2A3444">
      <View style={styles.row}>
        <View style={styles.words}>
          <Text
            size="title"
            tone="light"
            role="heading"
            aria-level={1}
            style={isDesktop && styles.headline}
          >
            {t('yield:eth2_staking.header.headline')}
          </Text>
          <Text size="heading" role="none" style={styles.accent}>
            {t('yield:eth2_staking.header.sub_headline')}
          </Text>
          <Text tone="light">{t('yield:eth2_staking.header.desc')}</Text>
        </View>
        <Drawing art={BANNER} width={isDesktop ? 342 : 160} height={isDesktop ? 360 : 168} />
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
  words: { flex: 1, maxWidth: 500, gap: 12 },
  headline: { fontSize: 44 },
  accent: { color: '#F79874' },
});
