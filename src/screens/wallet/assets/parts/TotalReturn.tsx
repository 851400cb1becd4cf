import { Separator, SvgIcon, Text, useTheme } from 'kestrova-native-ui';
import { Pressable, StyleSheet, View } from 'react-native';
import { FIAT_CURRENCY } from '@/api/currency';
import { NO_ROI } from '@/api/money/returns';
import { useFiatCurrency } from '@/api/records/currencies';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { useSharedPortfolio } from '../portfolio';
import { useAmounts } from './useAmounts';

/** What all coins have earned together; to whoever may not trade yet, the way there. */
export function TotalReturn({ hasReturn }: { hasReturn: boolean }) {
  const t = useTranslate();
  const { palette } = useTheme();
  const open = () =>
    hasReturn
      ? NavigationService.navigateWebView(t('roi:return_on_investment'), t('roi:faq_link'))
      : NavigationService.navigate('MemberTypeModal', { screen: 'MemberType' });
  return (
    <>
      <Separator variant="plain" />
      <Pressable role={hasReturn ? 'link' : 'button'} style={styles.row} onPress={open}>
        <SvgIcon name="icon-roi" color={palette.textColor} />
        <Text style={styles.label}>
          {t(hasReturn ? 'roi:return_on_investment' : 'roi:empty_bar')}
        </Text>
        {hasReturn ? (
          <>
            <SvgIcon name="ios-help-circle-outline" size={20} color={palette.tipTextColor} />
            <View style={styles.fill}>
              <Earned />
            </View>
          </>
        ) : (
          <SvgIcon name="back" rotate={180} width={8} height={13} color={palette.textColor} />
        )}
      </Pressable>
    </>
  );
}

function Earned() {
  const { palette } = useTheme();
  const { worth } = useAmounts();
  const fiat = useFiatCurrency();
  const { totalROI, totalProfit } = useSharedPortfolio().data ?? {};
  if (!Number(totalProfit)) return <Text style={styles.earned}>{NO_ROI}</Text>;
  const color = Number(totalProfit) > 0 ? palette.bullColor : palette.bearColor;
  const money = worth(totalProfit, fiat, {
    decimals: FIAT_CURRENCY[fiat].precision,
    isExact: true,
  });
  return (
    <Text bold style={[styles.earned, { color }]}>
      {totalROI} {money}
    </Text>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 48,
    paddingVertical: 8,
    paddingHorizontal: 16,
  },
  label: { flexShrink: 1 },
  fill: { flex: 1 },
  earned: { textAlign: 'right' },
});
