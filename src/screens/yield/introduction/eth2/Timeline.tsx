import { Text, useResponsive } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/services/i18n';
import { Separator } from '@/widgets/page/Separator';
import { Section } from './Section';

const PHASES = ['desc', 'merge', 'shard_chains'] as const;

/** The phases of the upgrade, along a line that runs the way the page is read. */
export function Timeline() {
  const t = useTranslate();
  const { isDesktop } = useResponsive();
  return (
    <Section title={t('yield:eth2_staking.timeline.headline')}>
      <View style={isDesktop ? styles.across : styles.down}>
        <View style={[styles.line, isDesktop ? styles.lineAcross : styles.lineDown]} />
        {PHASES.map((phase, index) => (
          <View key={phase} style={isDesktop ? styles.column : styles.row}>
            <View style={styles.mark}>
              <Text tone="light" bold>
                {index + 1}
              </Text>
            </View>
            <Text size="heading" aria-level={3} centred={isDesktop}>
              {t(`yield:eth2_staking.timeline.${phase}`)}
            </Text>
          </View>
        ))}
      </View>
      <Separator />
    </Section>
  );
}

const MARK = 44;

const styles = StyleSheet.create({
  across: { flexDirection: 'row' },
  down: { gap: 40, marginHorizontal: 'auto' },
  line: { position: 'absolute', backgroundColor: '#B9C8FA' },
  lineAcross: { left: `${100 / 6}%`, right: `${100 / 6}%`, top: MARK / 2 - 2, height: 4 },
  lineDown: { left: MARK / 2 - 2, top: MARK / 2, bottom: MARK / 2, width: 4 },
  column: { flex: 1, alignItems: 'center', gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  mark: {
    width: MARK,
    height: MARK,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: MARK / 2,
    backgroundColor: '#324AAF',
  },
});
