import { CryptoIcon, formatTime, QRCode, StatusSuccess, Text, useTheme } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { amountText, exactText } from '@/api/money/amountText';
import { useTranslate } from '@/services/i18n';
import { toPaymentCode } from '@/widgets/zuvio/paymentCode';
import { PAYMENT_STATE } from '../../rules';
import type { PendingPayment } from '../../usePendingPayment';

type PaymentBoxProps = { id: string; payment: PendingPayment };

export function PaymentBox({ id, payment }: PaymentBoxProps) {
  const t = useTranslate();
  const { palette } = useTheme();
  const { state, title, amount, currency, rebate, rebateCurrency, expireAt } = payment;
  const isPaid = state === PAYMENT_STATE.CUSTOMER_PAID;
  const isExpired = state === PAYMENT_STATE.OVERDUE;
  return (
    <View style={[styles.box, { borderColor: palette.borderColor }]}>
      {isPaid ? (
        <>
          <StatusSuccess size={100} />
          <Text size="title" aria-live="polite">
            {t('zuvio:merchant_payment_success')}
          </Text>
        </>
      ) : (
        <View style={isExpired && styles.expired}>
          <QRCode value={toPaymentCode(id)} size={184} />
        </View>
      )}
      {isExpired && (
        <Text tone="accent" aria-live="polite">
          {t('zuvio:merchant_payment_expired')}
        </Text>
      )}
      <Text centred>{t('zuvio:merchant_payment_payto', { target: title ?? '' })}</Text>
      <Text size="figure">{amountText(amount, currency)}</Text>
      {rebateCurrency && (
        <View style={[styles.reward, { backgroundColor: palette.primaryBgColor }]}>
          <CryptoIcon name={rebateCurrency.toLowerCase()} size="XS" />
          <Text size="small">
            {t('zuvio:merchant_payment_reward', {
              amount: exactText(rebate),
              currency: rebateCurrency,
            })}
          </Text>
        </View>
      )}
      {!isPaid && !isExpired && !!expireAt && (
        <Text size="small" tone="quiet" centred>
          {t('zuvio:merchant_payment_deadline', {
            time: formatTime(Number(expireAt), 'YYYY-MM-DD HH:mm:ss'),
          })}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    gap: 16,
    width: '100%',
    maxWidth: 420,
    padding: 32,
    borderWidth: 1,
    borderRadius: 8,
    backgroundColor: 'white',
  },
  expired: { opacity: 0.3 },
  reward: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 4,
    paddingLeft: 4,
    paddingRight: 12,
    borderRadius: 16,
  },
});
