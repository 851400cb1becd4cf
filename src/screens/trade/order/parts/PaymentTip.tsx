import { PENDING_ORDER_INTERVAL_MINUTES, Text } from 'kestrova-native-ui';
import { useTranslate } from '@/services/i18n';

/** Reminds a buyer of what follows the order. */
export function PaymentTip({ isPaidAtOnce }: { isPaidAtOnce: boolean }) {
  const t = useTranslate();
  return (
    <Text size="small" tone={isPaidAtOnce ? 'accent' : 'plain'} style={{ flex: 1 }}>
      {isPaidAtOnce
        ? t('trade:cannot_cancel_order_tip')
        : t('trade:cancel_order_tip', { interval: PENDING_ORDER_INTERVAL_MINUTES })}
    </Text>
  );
}
