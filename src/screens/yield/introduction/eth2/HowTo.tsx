import { Text, useResponsive } from 'kestrova-native-ui';
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';
import { useTranslate } from '@/services/i18n';
import { ExternalLink } from '@/widgets/links/ExternalLink';
import { RichText } from '@/widgets/links/RichText';
import { Panel } from '../../parts/Panel';
import { RED } from '../colors';
import { Section } from './Section';

const STEPS = [
  { name: 'step1', mark: '❶' },
  { name: 'step2', mark: '❷' },
  { name: 'step3', mark: '❸' },
] as const;

type HowToProps = { onLayout: (event: LayoutChangeEvent) => void };

/** From buying ether to having it back. */
export function HowTo({ onLayout }: HowToProps) {
  const t = useTranslate();
  const { isDesktop } = useResponsive();
  const site = t('yield:eth2_staking.how_to.tip.eth2_official_site');
  return (
    <Section title={t('yield:eth2_staking.how_to.headline')} ground="#F4F6FC" onLayout={onLayout}>
      <Panel style={styles.card}>
        {STEPS.map(({ name, mark }, index) => (
          <View key={name} style={styles.step}>
            <View style={styles.marks}>
              <Text style={styles.mark}>{mark}</Text>
              {index < STEPS.length - 1 && <View style={styles.line} />}
            </View>
            <View style={[styles.words, isDesktop && styles.besides]}>
              <Text tone="strong" bold style={isDesktop && styles.caption}>
                {t(`yield:eth2_staking.how_to.${name}.caption`)}
              </Text>
              <Text style={isDesktop && styles.fill}>
                <RichText
                  textKey={`yield:eth2_staking.how_to.${name}.desc`}
                  values={{ red: t('yield:eth2_staking.how_to.step2.red') }}
                  components={{ 0: <Text style={styles.red} /> }}
                />
              </Text>
            </View>
          </View>
        ))}
      </Panel>
      <View style={styles.notes}>
        <Text tone="strong" bold>
          {t('yield:eth2_staking.how_to.tip.title')}
        </Text>
        <Text size="small">
          •{' '}
          <RichText
            textKey="yield:eth2_staking.how_to.tip.desc1"
            values={{ ethereum: site.split('/')[2] ?? '' }}
            components={{ 0: <ExternalLink href={site} /> }}
          />
        </Text>
        <Text size="small">• {t('yield:eth2_staking.how_to.tip.desc2')}</Text>
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({
  card: { padding: 24, paddingBottom: 0 },
  step: { flexDirection: 'row', gap: 12 },
  marks: { alignItems: 'center' },
  mark: { fontSize: 20, color: RED },
  line: { flex: 1, width: 2, minHeight: 16, backgroundColor: RED },
  words: { flex: 1, paddingTop: 3, paddingBottom: 24 },
  besides: { flexDirection: 'row', gap: 24 },
  caption: { width: 130 },
  fill: { flex: 1 },
  red: { color: RED },
  notes: { gap: 4 },
});
