import { CryptoIcon, SvgIcon, Text, useTheme } from 'kestrova-native-ui';
import { Pressable, StyleSheet, View } from 'react-native';
import { exactText } from '@/api/money/amountText';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { CheckedIcon } from '@/widgets/page/CheckedIcon';
import { missingStake, requiresStake } from '../rules';

type Amount = string | null | undefined;

type StakingRequirementProps = { required: Amount; staked: Amount };

/** What a product demands to be staked, and the way there for whoever lacks it. */
export function StakingRequirement({ required, staked }: StakingRequirementProps) {
  const t = useTranslate();
  const { palette } = useTheme();
  if (!requiresStake(required)) return null;
  const missing = missingStake(required, staked);
  return (
    <View style={styles.block}>
      <View style={styles.line}>
        <CryptoIcon name="qox" size="XS" />
        <Text style={styles.words}>
          {t('yield:staking_required', { amount: exactText(required) })}
        </Text>
        {missing === '0' && <CheckedIcon checked />}
      </View>
      {Number(missing) > 0 && (
        <Pressable
          role="button"
          style={styles.strip}
          onPress={() => NavigationService.navigate('StakeModal')}
        >
          <Text tone="accent" style={styles.words}>
            {t('yield:staking_more', { amount: exactText(missing) })}
          </Text>
          <SvgIcon name="back" width={8} height={13} rotate={180} color={palette.primaryColor} />
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 8 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  words: { flexShrink: 1 },
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 12,
    borderRadius: 4,
    backgroundColor: 'rgba(238, 84, 87, 0.1)',
  },
});
