import { MComboRow, Separator, SvgIcon, Text, useAppState } from 'kestrova-native-ui';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { PAYMENT_METHOD } from '@/api/money/orders';
import { useTranslate } from '@/services/i18n';
import { setFullBrightness } from '@/widgets/page/brightness';
import { paymentOf } from '@/widgets/orders/amounts';
import type { PendingOrder } from '../operations';
import { BarCodeSet } from './BarCodeSet';
import { AmountPayable, OrderFigures } from './PaymentFigures';

/** The screen is bright while a scanner may have to read it, and in no other app. */
function useFullBrightness() {
  useAppState({
    onForeground: () => setFullBrightness(true),
    onBackground: () => setFullBrightness(false),
  });
  useEffect(() => () => void setFullBrightness(false), []);
}

/** What a convenience store needs to take the money. */
export function StorePayment({ order }: { order: PendingOrder }) {
  const t = useTranslate();
  useFullBrightness();
  const { paymentType, barcodeInfo } = order;
  const isHiLife = paymentType === PAYMENT_METHOD.HILIFE;
  return (
    <>
      <Separator />
      <MComboRow
        label={t('trade:payment_type')}
        valueView={
          <View style={styles.store}>
            <SvgIcon name={isHiLife ? 'icon-payment-hilife' : 'icon-payment-711'} size={25} />
            <Text tone="strong" bold>
              {t(isHiLife ? 'trade:payment_type_HILIFE' : 'trade:payment_type_SEVEN_ELEVEN')}
            </Text>
          </View>
        }
      />
      <AmountPayable amount={paymentOf(order).amountPayable} />
      <Text centred>{t('order:payment_info_hilife_tip')}</Text>
      <BarCodeSet {...barcodeInfo} paymentType={paymentType} />
      <OrderFigures order={order} />
    </>
  );
}

const styles = StyleSheet.create({
  store: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 8 },
});
