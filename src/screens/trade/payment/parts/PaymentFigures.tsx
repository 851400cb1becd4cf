import { MComboRow, Separator, Text, type Amount } from 'kestrova-native-ui';
import { useTranslate } from '@/services/i18n';
import { amountOf, paymentOf, priceText } from '@/widgets/orders/amounts';
import { PaymentDetail } from '@/widgets/orders/PaymentDetail';
import type { PendingOrder } from '../operations';

/** The one figure that the member needs while paying. */
export function AmountPayable({ amount }: { amount: Amount }) {
  const t = useTranslate();
  return (
    <>
      <Separator />
      <Text size="heading" centred>
        {`${t('trade:amount_payable')} ${amount.toStringWithUnit()}`}
      </Text>
      <Separator />
    </>
  );
}

/** What was ordered at which price, and how the amount payable comes about. */
export function OrderFigures({ order }: { order: PendingOrder }) {
  const t = useTranslate();
  const payment = paymentOf(order);
  return (
    <>
      <Separator />
      <MComboRow
        label={t('trade:unit_price')}
        value={priceText(order.price, payment.total.currency)}
      />
      <MComboRow label={t('trade:amount')} value={amountOf(order.baseAmount).toStringWithUnit()} />
      <PaymentDetail {...payment} hideSingleMethod />
    </>
  );
}
