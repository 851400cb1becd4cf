import { Drawing, QoxButton, Text, useResponsive } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/services/i18n';
import { RED } from '../colors';
import { LIQUID, TAP, WALLET } from './pictures';
import { Section } from './Section';

const FEATURES = [
  { name: 'feature1', art: WALLET },
  { name: 'feature2', art: TAP },
  { name: 'feature3', art: LIQUID },
] as const;

type BenefitsProps = { onExplore: () => void; onAsk: () => void };

/** What the chain demands of everybody, and what the product offers in its place. */
export function Benefits({ onExplore, onAsk }: BenefitsProps) {
  const t = useTranslate();
  const { isDesktop } = useResponsive();
  const button = {
    noUpperCase: true,
    style: isDesktop ? styles.wideButton : styles.fill,
  };
  return (
    <Section title={t('yield:eth2_staking.benefit.headline')}>
      <View style={isDesktop ? styles.row : styles.column}>
        {FEATURES.map(({ name, art }) => (
          <View key={name} style={styles.feature}>
            <Drawing art={art} width={160} height={160} />
            <Text size="heading" aria-level={3} centred>
              {t(`yield:eth2_staking.benefit.${name}.title`)}
            </Text>
            <View>
              <Text>▷ {t(`yield:eth2_staking.benefit.${name}.desc1`)}</Text>
              <Text tone="strong">▶ {t(`yield:eth2_staking.benefit.${name}.desc2`)}</Text>
            </View>
          </View>
        ))}
      </View>
      <View style={styles.buttons}>
        <QoxButton
          title={t(`yield:eth2_staking.benefit.${isDesktop ? 'button1' : 'button1_mobile'}`)}
          buttonStyle={styles.filled}
          onPress={onExplore}
          {...button}
        />
        <QoxButton
          title={t('yield:eth2_staking.benefit.button2')}
          buttonStyle={styles.outlined}
          textStyle={styles.red}
          onPress={onAsk}
          {...button}
        />
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  column: { alignItems: 'center', gap: 32 },
  feature: { alignItems: 'center', gap: 12, maxWidth: 288 },
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: 12 },
  fill: { flex: 1 },
  wideButton: { width: 336 },
  filled: { minHeight: 52, backgroundColor: RED },
  outlined: {
    minHeight: 52,
    borderWidth: 1,
    borderColor: RED,
    backgroundColor: 'white',
    boxShadow: 'none',
  },
  red: { color: RED },
});
