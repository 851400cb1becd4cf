import { CryptoIcon, SvgIcon, Text, useResponsive, useTheme } from 'kestrova-native-ui';
import { Pressable, StyleSheet, View } from 'react-native';
import { hasFailed } from '@/api/client/partialResultLink';
import { amountText } from '@/api/money/amountText';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { Separator } from '@/widgets/page/Separator';
import type { Plan } from '../operations';
import { orderText, scheduleText } from '../texts';
import { ValueChange } from './ValueChange';

/** What a plan buys, and what has come of it. */
export function PlanRow({ plan }: { plan: Plan }) {
  const t = useTranslate();
  const { palette } = useTheme();
  const { isDesktop } = useResponsive();
  const { id: sn, baseCurrency, quoteCurrency, totalVolume } = plan;

  const atEnd = (column: number) => (isDesktop ? column === 3 : column % 2 === 1) && styles.right;
  // The frequency is the longest: narrow pages would break it within its hour.
  const widthOf = (column: number) => (isDesktop ? '25%' : column % 2 === 1 ? '62%' : '38%');
  const columns = [
    { label: t('recurring_requests:amount_per_order'), value: orderText(plan) },
    { label: t('recurring_requests:frequency'), value: scheduleText(t, plan) },
    {
      label: t('recurring_requests:total_bought'),
      value: amountText(hasFailed(plan, 'totalVolume') ? null : (totalVolume ?? '0'), baseCurrency),
      tone: 'success' as const,
    },
  ];
  return (
    <Pressable
      role="button"
      style={{ backgroundColor: palette.secondaryBgColor }}
      onPress={() => NavigationService.navigate('RecurringOrderDetail', { sn })}
    >
      <View style={styles.head}>
        <CryptoIcon name={(baseCurrency ?? '').toLowerCase()} size="XS" />
        <Text tone="strong" bold style={styles.pair}>
          {baseCurrency}/{quoteCurrency}
        </Text>
        <SvgIcon name="back" width={8} height={13} rotate={180} color={palette.tabBarItemColor} />
      </View>
      <View style={styles.columns}>
        {columns.map(({ label, value, tone }, column) => (
          <View key={label} style={{ width: widthOf(column), paddingRight: atEnd(column) ? 0 : 8 }}>
            <Text size="small" style={atEnd(column)}>
              {label}
            </Text>
            <Text tone={tone ?? 'strong'} style={atEnd(column)}>
              {value}
            </Text>
          </View>
        ))}
        <View style={{ width: widthOf(3) }}>
          <Text size="small" style={styles.right}>
            {t('recurring_requests:total_value_change')}
          </Text>
          <ValueChange plan={plan} style={styles.right} />
        </View>
      </View>
      <Separator />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 16, paddingBottom: 8 },
  pair: { flex: 1 },
  columns: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: 12,
    paddingHorizontal: 16,
    paddingBottom: 16,
  },
  right: { textAlign: 'right' },
});
