import { formatCountdown, PENDING_ORDER_INTERVAL, useCountdown } from 'kestrova-native-ui';
import { useTranslate } from '@/services/i18n';

/** How long an order's price still holds, as text. */
export function useOrderCountdown(createdAt: number) {
  const t = useTranslate();
  const { countdown, isExpired } = useCountdown({
    startTime: createdAt,
    length: PENDING_ORDER_INTERVAL,
  });
  return { isExpired, timeLeft: isExpired ? t('order:expired') : formatCountdown(countdown) };
}
