import { StyleSheet, View } from 'react-native';
import { Line } from '../controls/containers';
import { Text } from '../controls/Text';
import { useResponsive } from '../layout/responsive';
import { useTheme } from '../theme/theme';
import { AmountField } from './AmountField';
import { CryptoSelector } from './CryptoSelector';
import { SwitchButton } from './SwitchButton';
import { useTwoFields, type TwoFields } from './useTwoFields';

type CryptoAmountInputProps = TwoFields & {
  /** What happens to each amount, such as "Buy" and "Spend". */
  baseInfo: string;
  quoteInfo: string;
  openCurrencySelector: () => void;
  openQuoteCurrencySelector: () => void;
};

/** An amount in two units to choose: typing one of them changes the other. */
export function CryptoAmountInput(props: CryptoAmountInputProps) {
  const { palette } = useTheme();
  const { isDesktop } = useResponsive();
  const { baseField, quoteField, switchFields } = useTwoFields(props);
  const { base, quote, typedUnit } = props;
  const variant = isDesktop ? 'desktopCryptoInput' : 'cryptoInput';
  const lines = [
    {
      unit: base.currency,
      info: props.baseInfo,
      open: props.openCurrencySelector,
      field: baseField,
    },
    {
      unit: quote.currency,
      info: props.quoteInfo,
      open: props.openQuoteCurrencySelector,
      field: quoteField,
    },
  ].map(({ unit, info, open, field }) => (
    <View key={unit} style={styles.line}>
      <CryptoSelector currency={unit} openSelector={open} />
      <View style={[styles.amount, unit !== typedUnit && styles.dimmed]}>
        <Text size="small" style={styles.info}>
          {info}
        </Text>
        <AmountField {...field} aria-label={`${info}, ${unit}`} variant={variant} />
      </View>
    </View>
  ));
  return (
    <View>
      {lines[0]}
      <View style={styles.separator}>
        <SwitchButton onPress={switchFields} />
        <Line color={palette.textColor} />
      </View>
      {lines[1]}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center' },
  amount: { flex: 1, minWidth: 0 },
  dimmed: { opacity: 0.5 },
  info: { marginBottom: 4 },
  separator: { flexDirection: 'row', alignItems: 'center', marginVertical: 8 },
});
