import {
  AmountField,
  Button,
  Card,
  CryptoSelector,
  QoxButton,
  readNumber,
  Text,
  TextInput,
  trimPoint,
  useTheme,
} from 'kestrova-native-ui';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DEFAULT_FIAT_CURRENCY, MAXIMUM_PRECISION } from '@/api/currency';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { useSubmit } from '@/widgets/form/useSubmit';
import { Screen } from '@/widgets/page/Screen';
import { MAX_DIGITS } from '../rules';
import { requestPayment } from './operations';
import { CurrencyCalculatorSheet } from './parts/CurrencyCalculatorSheet';
import { COLLECT_PAYMENT_CURRENCIES, DEFAULT_COLLECTED, nothing } from './rules';

const DESCRIPTION_LENGTH = 50;

/** An agent says how much a customer has to pay, and gets a code for it. */
export function CollectPaymentScreen() {
  const t = useTranslate();
  const { palette } = useTheme();
  const [currency, setCurrency] = useState(DEFAULT_COLLECTED);
  const [amount, setAmount] = useState('0');
  const [description, setDescription] = useState('');
  const [calculated, setCalculated] = useState(nothing(DEFAULT_FIAT_CURRENCY));
  const [isCalculating, setIsCalculating] = useState(false);

  /** An amount of one coin makes no sense in another. */
  function choose(code: string) {
    if (code === currency) return;
    const isInTwd = calculated.currency === DEFAULT_FIAT_CURRENCY;
    setCurrency(code);
    setAmount('0');
    setCalculated(nothing(isInTwd ? DEFAULT_FIAT_CURRENCY : code));
  }
  const openSelector = () =>
    NavigationService.navigate('CurrencySelection', {
      currencies: COLLECT_PAYMENT_CURRENCIES,
      onCompleted: choose,
    });

  const { submit, isSubmitting } = useSubmit(async () => {
    const asked = { amount: trimPoint(amount), currency, description };
    const id = await requestPayment(asked);
    if (!id) return;
    NavigationService.navigate('PaymentCode', { ...asked, id, currency: currency.toLowerCase() });
  });

  return (
    <Screen
      foot={
        <QoxButton
          title={t('zuvio:collect_payment.generate_payment_code')}
          disabled={!readNumber(amount)?.gt(0) || isSubmitting}
          onPress={() => void submit()}
        />
      }
    >
      <Card backgroundColor={palette.secondaryBgColor}>
        <View style={styles.section}>
          <Text>
            {t('zuvio:collect_payment.payment_amount_title')}
            <Text tone="accent"> *</Text>
          </Text>
          <View style={styles.line}>
            <CryptoSelector currency={currency} openSelector={openSelector} />
            <View style={styles.fill}>
              <AmountField
                autoFocus
                aria-label={t('zuvio:collect_payment.payment_amount_title')}
                amount={amount}
                onChange={setAmount}
                precision={MAXIMUM_PRECISION}
                maxDigits={MAX_DIGITS}
                allowFontScaling={false}
                variant="cryptoInput"
              />
            </View>
          </View>
          <Button
            variant="outlined"
            title={t('zuvio:collect_payment.currency_calculator')}
            onPress={() => setIsCalculating(true)}
          />
        </View>
      </Card>
      <Card backgroundColor={palette.secondaryBgColor}>
        <View style={styles.section}>
          <TextInput
            label={t('zuvio:collect_payment.order_description')}
            placeholder={t('zuvio:collect_payment.collect_payment_placeholder')}
            value={description}
            onChangeText={setDescription}
            maxLength={DESCRIPTION_LENGTH}
            returnKeyType="done"
            buttons={
              <Text size="small" tone="quiet">
                {`${description.length}/${DESCRIPTION_LENGTH}`}
              </Text>
            }
          />
        </View>
      </Card>
      <Text size="small">{t('zuvio:collect_payment.description')}</Text>
      <CurrencyCalculatorSheet
        key={currency}
        isOpen={isCalculating}
        onClose={() => setIsCalculating(false)}
        currency={currency}
        typed={calculated}
        onType={setCalculated}
        onApply={setAmount}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  section: { gap: 12, padding: 16 },
  line: { flexDirection: 'row', alignItems: 'center' },
  fill: { flex: 1, minWidth: 0 },
});
