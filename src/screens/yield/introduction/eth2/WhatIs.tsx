import { Drawing, Text, Triangle, useResponsive, type Artwork } from 'kestrova-native-ui';
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';
import { useTranslate } from '@/services/i18n';
import { CheckedIcon } from '@/widgets/page/CheckedIcon';
import { Panel } from '../../parts/Panel';
import { IDEA, PROOF_OF_STAKE, PROOF_OF_WORK } from './pictures';
import { Section } from './Section';

const ADVANTAGES = ['good1', 'good2', 'good3', 'good4'] as const;

type WhatIsProps = { onLayout: (event: LayoutChangeEvent) => void };

/** How the chain has worked, how it will, and what that is good for. */
export function WhatIs({ onLayout }: WhatIsProps) {
  const t = useTranslate();
  const { isDesktop } = useResponsive();
  return (
    <Section
      title={t('yield:eth2_staking.whats_this.headline')}
      ground="#F4F6FC"
      onLayout={onLayout}
    >
      <View style={isDesktop ? styles.row : styles.column}>
        <State name="card1" art={PROOF_OF_WORK} />
        <View style={[styles.arrow, { transform: [{ rotate: isDesktop ? '90deg' : '180deg' }] }]}>
          <Triangle width={20} height={16} color="#637dea" />
        </View>
        <State name="card2" art={PROOF_OF_STAKE} />
      </View>
      <Panel style={styles.card}>
        <Text size="heading" aria-level={3}>
          {t('yield:eth2_staking.whats_this.card3.title')}
        </Text>
        <Text>{t('yield:eth2_staking.whats_this.card3.desc')}</Text>
        <View style={isDesktop ? styles.goods : styles.list}>
          {ADVANTAGES.map((name) => (
            <View key={name} style={styles.good}>
              <CheckedIcon checked />
              <Text tone="strong">{t(`yield:eth2_staking.whats_this.card3.${name}`)}</Text>
            </View>
          ))}
        </View>
        <View style={styles.tip}>
          <Drawing art={IDEA} width={32} height={32} />
          <Text style={styles.fill}>{t('yield:eth2_staking.whats_this.card3.tip')}</Text>
        </View>
      </Panel>
    </Section>
  );
}

function State({ name, art }: { name: 'card1' | 'card2'; art: Artwork }) {
  const t = useTranslate();
  const { isDesktop } = useResponsive();
  return (
    <Panel style={[styles.card, isDesktop ? styles.fill : styles.whole]}>
      <Text size="heading" aria-level={3}>
        {t(`yield:eth2_staking.whats_this.${name}.title`)}
      </Text>
      <Text>{t(`yield:eth2_staking.whats_this.${name}.desc`)}</Text>
      <View style={styles.proof}>
        <Text size="small" bold style={styles.chip}>
          {t(`yield:eth2_staking.whats_this.${name}.label`)}
        </Text>
        <Drawing art={art} width={222} height={135} />
      </View>
    </Panel>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16 },
  arrow: { alignSelf: 'center' },
  column: { alignItems: 'center', gap: 16 },
  fill: { flex: 1 },
  whole: { width: '100%' },
  card: { gap: 12, padding: 24, overflow: 'hidden' },
  proof: {
    flexDirection: 'row',
    flexWrap: 'wrap-reverse',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    marginTop: 'auto',
  },
  chip: {
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderRadius: 16,
    color: '#324AAF',
    backgroundColor: '#E4E9FB',
  },
  goods: { flexDirection: 'row', justifyContent: 'space-between', paddingVertical: 8 },
  list: { gap: 8 },
  good: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  tip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    margin: -24,
    marginTop: 4,
    paddingVertical: 12,
    paddingHorizontal: 24,
    backgroundColor: '#E4E9FB',
  },
});
