import { Text, useTheme } from 'kestrova-native-ui';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAuth } from '@/api/records/session';
import { useTranslate } from '@/services/i18n';
import { ExternalLink } from '@/widgets/links/ExternalLink';

const SIGN_UP = ['step1', 'step2', 'step3'] as const;
const FIRST_STEPS = ['step1', 'step2', 'step3', 'step4', 'step5', 'step6'] as const;

/** How to begin: signing up, which members have done, and help with all that follows. */
export function Guide() {
  const t = useTranslate();
  const { palette } = useTheme();
  const { isAuth } = useAuth();
  const card = [styles.card, { borderColor: palette.divider }];
  return (
    <>
      {!isAuth && (
        <Section title={t('landing:steps.title')}>
          {SIGN_UP.map((step, index) => (
            <Text key={step} style={card}>
              <Text tone="accent">{index + 1}</Text>
              {'  '}
              {t(`landing:steps.${step}`)}
            </Text>
          ))}
        </Section>
      )}
      <Section title={t('landing:faq.title')}>
        {FIRST_STEPS.map((step) => (
          <ExternalLink key={step} href={t(`landing:faq.${step}.link`)} tone="plain" style={card}>
            <Text tone="accent">{t(`landing:faq.${step}.num`)}</Text>
            {'  '}
            {t(`landing:faq.${step}.title`)}
          </ExternalLink>
        ))}
      </Section>
    </>
  );
}

const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <>
    <Text size="title" style={styles.title}>
      {title}
    </Text>
    <View style={styles.cards}>{children}</View>
  </>
);

const styles = StyleSheet.create({
  title: { marginTop: 40, marginBottom: 16 },
  cards: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  card: { flexGrow: 1, flexBasis: '30%', padding: 16, borderWidth: 1, borderRadius: 8 },
});
