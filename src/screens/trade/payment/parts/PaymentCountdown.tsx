import { formatTime, PENDING_ORDER_INTERVAL, SvgIcon, Text, useTheme } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { PAYMENT_METHOD } from '@/api/money/orders';
import { useTranslate } from '@/services/i18n';
import { useOrderCountdown } from '@/widgets/orders/useOrderCountdown';
import type { PendingOrder } from '../operations';

/** How long the price still holds, and what becomes of the order afterwards. */
export function PaymentCountdown({ order: { createdAt, paymentType } }: { order: PendingOrder }) {
  const t = useTranslate();
  const { palette } = useTheme();
  const orderedAt = Number(createdAt);
  const { isExpired, timeLeft } = useOrderCountdown(orderedAt);
  const deadline = formatTime(orderedAt + PENDING_ORDER_INTERVAL, 'YYYY-MM-DD HH:mm:ss');
  const isBarcodeGone = paymentType === PAYMENT_METHOD.SEVEN_ELEVEN;
  const expiredTip = isBarcodeGone ? 'order:expired_tip_for_711' : 'order:expired_tip';
  return (
    <View style={styles.countdown}>
      <SvgIcon name="icon-timer" color={palette.primaryColor} />
      <Text role="timer" tone="accent" style={styles.time}>
        {timeLeft}
      </Text>
      <Text centred>{isExpired ? t(expiredTip) : t('order:count_down_tip', { deadline })}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  countdown: { alignItems: 'center' },
  time: { fontSize: 56, lineHeight: 66 },
});
