import { Text, useResponsive, useTheme } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { FIAT_CURRENCY } from '@/api/currency';
import { HIDDEN_BALANCE } from '@/api/money/hidden';
import { useFiatCurrency } from '@/api/records/currencies';
import { useRecord } from '@/api/records/records';
import { useTranslate } from '@/services/i18n';
import { HideBalancesButton } from '@/widgets/page/HideBalancesButton';
import { useSharedPortfolio } from '../portfolio';
import { useAmounts } from './useAmounts';

/** What everything is worth, and the eye that hides every amount of the wallet. */
export function TotalBalance() {
  const t = useTranslate();
  const { palette } = useTheme();
  const { isDesktop } = useResponsive();
  const { amount } = useAmounts();
  const { hideAssets } = useRecord('preference');
  const { dollarSymbol, precision } = FIAT_CURRENCY[useFiatCurrency()];
  const { data } = useSharedPortfolio();
  const rounding = { decimals: precision, isExact: isDesktop };
  const total = `${dollarSymbol} ${amount(data?.totalFiatBalance, rounding)}`;
  const eye = (
    <HideBalancesButton
      label={t('asset:total_balance')}
      color={isDesktop ? palette.tipTextColor : 'white'}
    />
  );
  if (isDesktop) {
    return (
      <View style={[styles.line, styles.block]}>
        <Text size="title">
          {t('asset:total_balance')} {total}
        </Text>
        {eye}
      </View>
    );
  }
  return (
    <View style={styles.block}>
      <View style={styles.line}>
        <Text size="small" tone="light">
          {t('asset:total_balance')}
        </Text>
        {eye}
      </View>
      <Text size="heading" role="none" tone="light" numberOfLines={1}>
        {hideAssets ? HIDDEN_BALANCE : total}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  block: { paddingLeft: 16, paddingBottom: 8 },
});
