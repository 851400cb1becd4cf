import {
  Card,
  getFractionDigits,
  MComboRow,
  Separator,
  useTheme,
  useTimeNow,
} from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { FIAT_CURRENCY, isFiat, pricePrecisionOf } from '@/api/currency';
import type { OrderSide } from '@/api/money/orders';
import { useTranslate } from '@/services/i18n';
import { DepositSummary } from '@/widgets/orders/DepositSummary';
import { MovingFigure } from '@/widgets/orders/MovingFigure';
import { PaymentDetail } from '@/widgets/orders/PaymentDetail';
import type { SettledOrder } from '../rules/order';

/** What is bought or sold, at which price, and how the money moves. */
export function OrderCard({
  side,
  volume,
  total,
  payment,
  order,
}: SettledOrder & { side: OrderSide }) {
  const t = useTranslate();
  const { palette } = useTheme();
  const { currency: quote } = total;
  return (
    <Card backgroundColor={palette.secondaryBgColor}>
      <View style={styles.card}>
        <MComboRow
          label={t('trade:amount')}
          valueView={
            <MovingFigure
              value={volume.value}
              precision={getFractionDigits(volume.value)}
              after={` ${volume.currency}`}
              size={22}
            />
          }
        />
        <MComboRow
          label={t('trade:unit_price')}
          valueView={
            <MovingFigure
              value={order.price}
              precision={pricePrecisionOf(volume.currency, quote)}
              before={isFiat(quote) ? `${FIAT_CURRENCY[quote].dollarSymbol} ` : ''}
              after={isFiat(quote) ? '' : ` ${quote}`}
            />
          }
        />
        {side === 'buy' ? (
          <>
            <Separator variant="narrow" />
            <OrderTime />
            <PaymentDetail {...payment} total={total} showWithEasing />
          </>
        ) : (
          <DepositSummary depositTo={order.paymentType} total={total} />
        )}
      </View>
    </Card>
  );
}

const OrderTime = () => (
  <MComboRow label={useTranslate()('trade:order_time')} value={useTimeNow('YYYY-MM-DD HH:mm:ss')} />
);

const styles = StyleSheet.create({
  card: { padding: 16 },
});
