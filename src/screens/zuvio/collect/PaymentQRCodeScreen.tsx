import { Button, CryptoIcon, Kestrova, MLoadingSpinner, Text, useTheme } from 'kestrova-native-ui';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { amountText } from '@/api/money/amountText';
import { isMissing } from '@/api/client/errors';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import type { ScreenProps } from '@/services/routes';
import { useSubmit } from '@/widgets/form/useSubmit';
import { Screen } from '@/widgets/page/Screen';
import { useErrorMessage } from '@/widgets/page/useErrorMessage';
import { PAYMENT_STATE } from '../rules';
import { usePendingPayment } from '../usePendingPayment';
import { requestPayment } from './operations';
import { Countdown } from './parts/Countdown';
import { PaymentCode } from './parts/PaymentCode';

/** Shows the code that a customer scans, and waits for the payment. */
export function PaymentQRCodeScreen({ route }: ScreenProps<'PaymentCode'>) {
  const t = useTranslate();
  const { palette } = useTheme();
  const { currency, amount } = route.params;
  const [id, setId] = useState(route.params.id);
  const payment = usePendingPayment(id);
  useErrorMessage(payment.error);
  const { state = null, createdAt } = payment.data ?? {};
  const isExpired = state === PAYMENT_STATE.OVERDUE || isMissing(payment.error);
  const hasEnded = payment.hasEnded && !isExpired;

  useEffect(() => {
    if (hasEnded) {
      NavigationService.navigate('HistoryZuvioAgentPaymentTransactionDetailModal', {
        transactionId: id,
      });
    }
  }, [hasEnded, id]);

  const { submit: renew } = useSubmit(async () => {
    const next = await requestPayment(route.params);
    if (next) setId(next);
  });

  return (
    <Screen style={styles.content}>
      {!payment.data && !payment.error ? (
        <MLoadingSpinner />
      ) : (
        <>
          <View style={styles.card}>
            <View style={[styles.code, { backgroundColor: palette.secondaryBgColor }]}>
              <Kestrova width={141} height={24} />
              <PaymentCode id={id} isExpired={isExpired} onRenew={() => void renew()} />
              {createdAt && <Countdown createdAt={Number(createdAt)} />}
            </View>
            <View style={styles.amount}>
              <CryptoIcon name={currency} size="XS" />
              <Text size="heading" tone="light" role="none">
                {amountText(amount, currency.toUpperCase())}
              </Text>
            </View>
          </View>
          <View style={styles.button}>
            <Button variant="outlined" title={t('edit')} onPress={NavigationService.back} />
          </View>
        </>
      )}
    </Screen>
  );
}

const WIDTH = 333;

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 24, paddingTop: 32 },
  button: { width: WIDTH },
  card: {
    width: WIDTH,
    borderRadius: 8,
    overflow: 'hidden',
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.1)',
  },
  code: { alignItems: 'center', gap: 16, padding: 24 },
  amount: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 56,
    paddingHorizontal: 16,
    backgroundColor: '#262626',
  },
});
