import { MComboRow, Separator, Text } from 'kestrova-native-ui';
import { View } from 'react-native';
import type { FiatCurrency } from '@/api/currency';
import { PAYMENT_METHOD, type PaymentMethod } from '@/api/money/orders';
import { useTranslate } from '@/services/i18n';
import { RichText } from '@/widgets/links/RichText';
import { openBalanceHelp } from './balanceHelp';

type DepositMethodsProps = {
  paymentType: PaymentMethod;
  quoteCurrency: FiatCurrency;
  onChange: (change: { paymentType: PaymentMethod }) => void;
};

const TIPS = {
  TWD: 'trade:twd_balance_deposit_tip',
  USD: 'trade:usd_balance_deposit_tip',
} as const;

/** Where the money goes that a sale brings. */
export function DepositMethods({ paymentType, quoteCurrency, onChange }: DepositMethodsProps) {
  const t = useTranslate();
  const title = t('trade:deposit_to');
  return (
    <View role="radiogroup" aria-label={title}>
      <MComboRow label={title} />
      <Separator variant="narrow" />
      <MComboRow
        icon="icon-payment-fiat-balance"
        label={t(`trade:payment_type_${quoteCurrency}_BALANCE`)}
        onLabelPress={() => openBalanceHelp(t, quoteCurrency)}
        accessoryType="checkmark"
        checked={paymentType === PAYMENT_METHOD.TWD_BALANCE}
        onPress={() => onChange({ paymentType: PAYMENT_METHOD.TWD_BALANCE })}
        customView={
          <RichText
            textKey={TIPS[quoteCurrency]}
            values={{ recommended: t('recommended') }}
            components={{ 0: <Text tone="success" bold /> }}
            size="small"
            tone="quiet"
            style={{ marginTop: 6 }}
          />
        }
      />
      <Separator variant="narrow" />
    </View>
  );
}
