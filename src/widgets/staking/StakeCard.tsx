import { IconButton, MLoadingSpinner, Text, useResponsive, useTheme } from 'kestrova-native-ui';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { HIDDEN_BALANCE } from '@/api/money/hidden';
import { exactText } from '@/api/money/amountText';
import { useRecord } from '@/api/records/records';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { Separator } from '@/widgets/page/Separator';
import { aprText, STAKE_POWER, useMemberMetrics } from './memberMetrics';
import { StakeActions } from './StakeActions';

/** What the member's staked QOX earn, with the ways to stake and unstake. */
export function StakeCard() {
  const t = useTranslate();
  const { isDesktop } = useResponsive();
  const { hideAssets } = useRecord('preference');
  const { data, loading } = useMemberMetrics();
  if (!data && loading) return <MLoadingSpinner />;

  const amount = (value?: string | null) => (hideAssets ? HIDDEN_BALANCE : exactText(value));
  const figures: Figure[] = [
    { label: t('stake:platform_apr'), value: aprText(data?.platformApr) },
    { label: t('stake:my_apr'), value: aprText(data?.memberApr) },
    { label: t('stake:staked'), value: amount(data?.stakedAmount) },
    { label: t('stake:latest_daily_reward'), value: amount(data?.latestHoldingReward) },
  ];
  return isDesktop ? <Unfolding figures={figures} /> : <Block figures={figures} />;
}

type Figure = { label: string; value: string };

function Help() {
  const t = useTranslate();
  return (
    <IconButton
      name="ios-help-circle-outline"
      size={20}
      color={useTheme().palette.textColor}
      aria-label={t('stake:staking')}
      onPress={() =>
        NavigationService.navigateWebView(t('stake:stake'), t('stake:qox_stake_faq_url'))
      }
    />
  );
}

const Figures = ({ figures }: { figures: Figure[] }) => (
  <View style={styles.figures}>
    {figures.map(({ label, value }) => (
      <View key={label} style={styles.figure}>
        <Text size="small">{label}</Text>
        <Text tone="strong" bold>
          {value}
        </Text>
      </View>
    ))}
  </View>
);

function Block({ figures }: { figures: Figure[] }) {
  const t = useTranslate();
  const { palette } = useTheme();
  return (
    <View style={[styles.block, { backgroundColor: palette.secondaryBgColor }]}>
      <View style={styles.line}>
        <Text tone="strong">{t('stake:staking')}</Text>
        <Help />
        <View style={styles.pill}>
          <Text size="small" tone="success" centred>
            {t('stake:earn_rewards', { amount: STAKE_POWER })}
          </Text>
        </View>
      </View>
      <Figures figures={figures} />
      <StakeActions />
    </View>
  );
}

/** On a wide page it is a row of the wallet, and shows its figures on demand. */
function Unfolding({ figures }: { figures: Figure[] }) {
  const t = useTranslate();
  const { palette } = useTheme();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={{ backgroundColor: palette.secondaryBgColor }}>
      <Separator />
      <View style={[styles.line, styles.row]}>
        <Text>{t('stake:stake_to_earn_rewards', { amount: STAKE_POWER })}</Text>
        <Help />
        <View style={styles.gap} />
        <StakeActions isSmall />
        <View style={{ transform: [{ rotate: isOpen ? '90deg' : '-90deg' }] }}>
          <IconButton
            name="back"
            size={20}
            color={palette.textColor}
            aria-label={t('stake:staking_detail')}
            aria-expanded={isOpen}
            onPress={() => setIsOpen(!isOpen)}
          />
        </View>
      </View>
      {isOpen && (
        <>
          <Separator />
          <View style={styles.row}>
            <Figures figures={figures} />
          </View>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 16, padding: 16, borderRadius: 4, boxShadow: '0 1px 2px rgba(192, 192, 192, 0.4)' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  row: { paddingVertical: 12, paddingHorizontal: 16 },
  gap: { flex: 1 },
  pill: {
    flexShrink: 1,
    marginLeft: 'auto',
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: 'rgba(5, 187, 133, 0.1)',
  },
  figures: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12 },
  figure: { width: '50%', gap: 2 },
});
