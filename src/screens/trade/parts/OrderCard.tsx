import {
  AnimatedNumber,
  Card,
  getFractionDigits,
  MComboRow,
  Separator,
  useTheme,
  useTimeNow,
} from 'kestrova-native-ui';
import { StyleSheet, Text, View } from 'react-native';
import { FIAT_CURRENCY, isFiat } from '@/api/currency';
import type { OrderSide } from '@/api/domain';
import { useTranslate } from '@/app/services/i18n';
import { DepositSummary } from '@/widgets/orders/DepositSummary';
import { FlashOnChangeText } from '@/widgets/orders/FlashOnChangeText';
import { PaymentDetail } from '@/widgets/orders/PaymentDetail';
import { pricePrecisionOf } from '../rules/market';
import type { SettledOrder } from '../rules/order';

const linear = (time: number) => time;

type FigureProps = {
  value: string;
  precision: number;
  before?: string;
  after?: string;
  size?: number;
};

/** A number that moves to each new value, and stands out meanwhile. */
const Figure = ({ value, precision, before, after, size = 15 }: FigureProps) => (
  <Text style={[styles.figure, { fontSize: size }]}>
    <FlashOnChangeText value={value}>
      {before}
      <AnimatedNumber
        value={value}
        precision={precision}
        duration={0.4}
        easingFn={linear}
        style={{ fontSize: size, fontWeight: '500' }}
      />
      {after}
    </FlashOnChangeText>
  </Text>
);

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
            <Figure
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
            <Figure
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
  figure: { textAlign: 'right' },
});
