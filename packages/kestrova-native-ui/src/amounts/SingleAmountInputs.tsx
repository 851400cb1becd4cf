import { StyleSheet, View } from 'react-native';
import { Text } from '../controls/Text';
import { useResponsive } from '../layout/responsive';
import { AmountField } from './AmountField';

type SingleAmountInputsProps = {
  amount: string;
  onChange: (amount: string) => void;
  currency: string;
  precision?: number;
  maxDigits?: number;
  /** About what the amount is worth in TWD. */
  estimate?: string;
};

/** An amount in one unit. */
export function SingleAmountInputs({
  amount,
  onChange,
  currency,
  precision = 0,
  maxDigits,
  estimate,
}: SingleAmountInputsProps) {
  const { isDesktop } = useResponsive();
  return (
    <View style={[styles.entry, isDesktop && styles.desktop]}>
      <View style={styles.line}>
        <AmountField
          autoFocus
          aria-label={currency}
          amount={amount}
          onChange={onChange}
          precision={precision}
          maxDigits={maxDigits}
          variant="amountToggle"
        />
        <Text tone="strong" style={styles.unit}>
          {currency}
        </Text>
      </View>
      {!!estimate && (
        <Text tone="strong" centred style={styles.estimate}>
          ≈ {estimate} <Text style={styles.light}>TWD</Text>
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  entry: { paddingVertical: 12 },
  desktop: { paddingVertical: 20 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  unit: { fontSize: 17 },
  estimate: { marginTop: 4 },
  light: { fontWeight: '300' },
});
