import { Card, MComboRow, Separator, Text, useTheme } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { amountText, exactText } from '@/api/money/amountText';
import { useTranslate } from '@/services/i18n';
import { AmountRow } from '@/widgets/orders/AmountRow';
import { payeeOf } from '../../rules';
import type { ZuvioPaymentTransaction } from '../operations';

type PaymentCardProps = {
  payment: ZuvioPaymentTransaction; /** Unknown while it loads. */
  balance?: string | null;
};

/** What is to be paid, to whom, and out of what. */
export function PaymentCard({ payment, balance }: PaymentCardProps) {
  const t = useTranslate();
  const { palette } = useTheme();
  const { id, amount, rebate, rebateCurrency } = payment;
  const currency = payment.currency ?? '';
  return (
    <Card backgroundColor={palette.secondaryBgColor}>
      <View style={styles.card}>
        <AmountRow label={t('trade:amount')} amount={exactText(amount)} currency={currency} />
        <Separator variant="narrow" />
        <MComboRow label={t('zuvio:history.pay_to')} value={payeeOf(payment)} />
        <MComboRow label={t('zuvio:history.order_number')} value={id} />
        <MComboRow
          label={t('zuvio:history.payment_method')}
          valueView={
            <>
              <Text tone="strong" bold style={styles.right}>
                {t('trade:currency_balance', { currency })}
              </Text>
              <Text size="small" style={styles.right}>
                {t('zuvio:pay.available', { value: amountText(balance, currency) })}
              </Text>
            </>
          }
        />
        {!!rebate && (
          <MComboRow label={t('zuvio:history.reward')} value={amountText(rebate, rebateCurrency)} />
        )}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: 16, gap: 2 },
  right: { textAlign: 'right' },
});
