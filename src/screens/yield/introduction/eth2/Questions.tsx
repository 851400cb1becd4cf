import { SvgIcon, Text } from 'kestrova-native-ui';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { hasText, useTranslate } from '@/services/i18n';
import { ExternalLink } from '@/widgets/links/ExternalLink';
import { RichText } from '@/widgets/links/RichText';
import { Separator } from '@/widgets/page/Separator';
import { Section } from './Section';

const QUESTIONS = [1, 2, 3, 4, 5] as const;

/** Set apart in one language alone. */
const NOT_RENEWAL = 'yield:eth2_staking.faq.not_renewal';

/** Shows one answer at a time. */
export function Questions() {
  const t = useTranslate();
  const [open, setOpen] = useState<number>();
  const terms = t('yield:eth2_staking.faq.tou_url');
  const values = { touUrl: terms, notRenewal: hasText(NOT_RENEWAL) ? t(NOT_RENEWAL) : '' };
  return (
    <Section title={t('yield:eth2_staking.faq.headline')}>
      <View>
        <Separator />
        {QUESTIONS.map((number) => {
          const isOpen = number === open;
          return (
            <View key={number}>
              <Pressable
                role="button"
                aria-expanded={isOpen}
                style={styles.question}
                onPress={() => setOpen(isOpen ? undefined : number)}
              >
                <Text tone="strong" style={styles.fill}>
                  {t(`yield:eth2_staking.faq.q${number}`)}
                </Text>
                <SvgIcon name="back" size={13} color="#8a8a8f" rotate={isOpen ? 90 : 270} />
              </Pressable>
              {isOpen && (
                <Text style={styles.answer}>
                  <RichText
                    textKey={`yield:eth2_staking.faq.a${number}`}
                    values={values}
                    components={{
                      0: number === 3 ? <ExternalLink href={terms} /> : <Text bold />,
                    }}
                  />
                </Text>
              )}
              <Separator />
            </View>
          );
        })}
      </View>
      <ExternalLink href={t('yield:eth2_staking.faq.faq_link')} style={styles.more}>
        {t('yield:eth2_staking.faq.know_more')}
      </ExternalLink>
    </Section>
  );
}

const styles = StyleSheet.create({
  question: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 16 },
  fill: { flex: 1 },
  answer: { maxWidth: '85%', paddingLeft: 20, paddingBottom: 16 },
  more: { alignSelf: 'center' },
});
