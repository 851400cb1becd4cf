import {
  Alert,
  AmountField,
  CryptoIcon,
  IconButton,
  Line,
  QoxButton,
  Sheet,
  SwitchButton,
  Text,
  useTheme,
  useTwoFields,
  type Amount,
} from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { DEFAULT_FIAT_CURRENCY } from '@/api/currency';
import { exactText } from '@/api/money/amountText';
import { useMarketTicker } from '@/api/money/useMarketTicker';
import { useTranslate } from '@/services/i18n';
import { useLastPrice } from '@/widgets/market/useLastPrice';
import { useErrorMessage } from '@/widgets/page/useErrorMessage';
import { MAX_DIGITS } from '../../rules';
import { convert, nothing } from '../rules';

type CurrencyCalculatorSheetProps = {
  isOpen: boolean;
  onClose: () => void;
  /** The coin that is collected. */
  currency: string;
  /** What was typed last, in TWD or in the coin. */
  typed: Amount;
  onType: (amount: Amount) => void;
  onApply: (amount: string) => void;
};

/** For an agent who thinks in TWD: turns them into the coin at its selling price, and back. */
export function CurrencyCalculatorSheet({
  currency,
  typed,
  onType,
  onApply,
  ...sheet
}: CurrencyCalculatorSheetProps) {
  const t = useTranslate();
  const { ticker, error } = useMarketTicker({ currency, balanceCurrency: currency });
  const price = useLastPrice(ticker?.sellPrice ?? undefined);
  useErrorMessage(error, price ? undefined : sheet.onClose);
  const converted = convert(typed, currency, price);

  function apply() {
    if (converted) onApply(converted.coins.value);
    sheet.onClose();
  }
  return (
    <Sheet {...sheet} title={t('zuvio:collect_payment.currency_calculator').replace(/ >$/, '')}>
      <View style={styles.content}>
        <View style={styles.price}>
          <Text>
            1 {currency} = {exactText(price)} {DEFAULT_FIAT_CURRENCY}
          </Text>
          <IconButton
            name="icon-evil-question"
            size={25}
            aria-label={t('zuvio:collect_payment.faq_sell_price')}
            onPress={() => Alert.alert('', t('zuvio:collect_payment.faq_sell_price'))}
          />
        </View>
        <Amounts
          twd={converted?.twd ?? nothing(DEFAULT_FIAT_CURRENCY)}
          coins={converted?.coins ?? nothing(currency)}
          typed={typed}
          onType={onType}
        />
        <QoxButton
          title={t('zuvio:collect_payment.apply_pay_amount')}
          disabled={!converted}
          onPress={apply}
        />
      </View>
    </Sheet>
  );
}

type AmountsProps = { twd: Amount; coins: Amount; typed: Amount; onType: (amount: Amount) => void };

function Amounts({ twd, coins, typed, onType }: AmountsProps) {
  const t = useTranslate();
  const { palette } = useTheme();
  const shown = (amount: Amount) => (amount.currency === typed.currency ? typed : amount);
  const { baseField, quoteField, switchFields } = useTwoFields({
    base: shown(twd),
    quote: shown(coins),
    typedUnit: typed.currency,
    onType,
  });
  const line = ({ currency }: Amount, field: typeof quoteField, note?: string) => (
    <View style={styles.line}>
      <CryptoIcon name={currency.toLowerCase()} size="S" />
      <View style={styles.unit}>
        <Text tone="strong" bold>
          {currency}
        </Text>
        {note && <Text size="tiny">{note}</Text>}
      </View>
      <View style={[styles.amount, currency !== typed.currency && styles.dimmed]}>
        <AmountField
          {...field}
          maxDigits={MAX_DIGITS}
          allowFontScaling={false}
          variant="cryptoInput"
        />
      </View>
    </View>
  );
  return (
    <View>
      {line(twd, baseField)}
      <View style={styles.between}>
        <SwitchButton onPress={switchFields} />
        <Line color={palette.textColor} />
      </View>
      {line(coins, quoteField, t('zuvio:collect_payment.payment_amount'))}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, padding: 24, paddingTop: 0 },
  price: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56 },
  unit: { width: 88 },
  amount: { flex: 1, minWidth: 0 },
  dimmed: { opacity: 0.65 },
  between: { flexDirection: 'row', alignItems: 'center', marginVertical: 4 },
});
