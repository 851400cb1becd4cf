import {
  CryptoIcon,
  MComboRow,
  Receipt,
  Separator,
  Text,
  useTheme,
  UNKNOWN,
} from 'kestrova-native-ui';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { exactText } from '@/api/money/amountText';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { timeText } from '../../rules';
import type { Plan } from '../operations';
import { averagePrice, averageText } from '../rules';
import { orderText, paymentText, scheduleText } from '../texts';
import { ValueChange } from './ValueChange';

export function PlanReceipt({ plan }: { plan: Plan }) {
  const t = useTranslate();
  const { palette } = useTheme();
  const { baseCurrency, quoteCurrency, state, lastOrderTime } = plan;
  const price = averagePrice(plan);
  const rows = [
    [t('recurring_requests:amount_per_order'), orderText(plan)],
    [t('recurring_requests:payment_method'), paymentText(t, quoteCurrency)],
    [t('recurring_requests:frequency'), scheduleText(t, plan)],
    state !== 'cancelled' && [t('recurring_requests:next_order'), timeText(plan.nextOrderTime)],
    [
      t('recurring_requests:last_order'),
      lastOrderTime ? timeText(lastOrderTime) : t('recurring_requests:not_yet'),
    ],
  ];
  const times = [
    [t('recurring_requests:created_time'), timeText(plan.createdAt)],
    state === 'cancelled' && [t('recurring_requests:terminated_time'), timeText(plan.updatedAt)],
  ];
  return (
    <Receipt backgroundColor={palette.secondaryBgColor} style={styles.receipt}>
      <View style={styles.head}>
        <CryptoIcon name={(baseCurrency ?? '').toLowerCase()} />
        <Text size="title">
          {t('recurring_requests:buy')} {baseCurrency}
        </Text>
      </View>
      <Separator variant="narrow" />
      <View style={styles.figures}>
        <Figure label={t('recurring_requests:total_bought')}>
          {exactText(plan.totalVolume ?? '0')} {baseCurrency}
        </Figure>
        <Figure label={t('recurring_requests:total_invested')}>
          {exactText(plan.totalFunds ?? '0')} {quoteCurrency}
        </Figure>
        <Figure label={t('recurring_requests:average_price')}>
          {price ? averageText(price, plan) : UNKNOWN}
        </Figure>
        <View style={styles.figure}>
          <Text size="small">{t('recurring_requests:total_value_change')}</Text>
          <ValueChange plan={plan} hasGain style={styles.centred} />
        </View>
      </View>
      <Separator variant="narrow" />
      <Rows rows={rows} />
      <MComboRow
        label={t('recurring_requests:orders_traded')}
        valueView={
          <Text
            tone="link"
            role="link"
            style={styles.records}
            onPress={() => NavigationService.navigate('RecurringOrderLogs', { sn: plan.id })}
          >
            {plan.successAttempts ?? 0} {t('recurring_requests:detail.records')}
          </Text>
        }
      />
      <Rows rows={times} />
    </Receipt>
  );
}

const Rows = ({ rows }: { rows: (string[] | false)[] }) =>
  rows.map((row) => row && <MComboRow key={row[0]} label={row[0]} value={row[1]} />);

const Figure = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.figure}>
    <Text size="small">{label}</Text>
    <Text tone="strong" bold centred>
      {children}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  receipt: { padding: 16 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12 },
  figures: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 16, paddingVertical: 8 },
  figure: { width: '50%', alignItems: 'center' },
  centred: { textAlign: 'center' },
  records: { textAlign: 'right', textDecorationLine: 'underline' },
});
