import { PENDING_ORDER_INTERVAL_MINUTES, useTheme } from 'kestrova-native-ui';
import { StyleSheet, Text } from 'react-native';
import { useTranslate } from '@/services/i18n';

/** Reminds a buyer of what follows the order. */
export function PaymentTip({ isPaidAtOnce }: { isPaidAtOnce: boolean }) {
  const t = useTranslate();
  const { palette } = useTheme();
  return (
    <Text style={[styles.tip, { color: isPaidAtOnce ? palette.primaryColor : palette.textColor }]}>
      {isPaidAtOnce
        ? t('trade:cannot_cancel_order_tip')
        : t('trade:cancel_order_tip', { interval: PENDING_ORDER_INTERVAL_MINUTES })}
    </Text>
  );
}

const styles = StyleSheet.create({ tip: { flex: 1, fontSize: 13, lineHeight: 18 } });
