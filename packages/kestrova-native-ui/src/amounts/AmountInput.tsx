import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Line } from '../controls/containers';
import { Text } from '../controls/Text';
import { useResponsive } from '../layout/responsive';
import type { Amount } from '../numbers/Amount';
import { useTheme } from '../theme/theme';
import { AmountField } from './AmountField';
import { SwitchButton } from './SwitchButton';
import { useTwoFields, type TwoFields } from './useTwoFields';

type AmountInputProps = TwoFields & {
  /** Stands between the amounts; without it there is a button that moves from one to the other. */
  separator?: ReactNode;
  /** Makes the second amount a mere text. */
  disableQuote?: boolean;
};

/** An amount in two fixed units, one above the other. */
export function AmountInput({ separator, disableQuote, ...fields }: AmountInputProps) {
  const { palette } = useTheme();
  const { isDesktop } = useResponsive();
  const { baseField, quoteField, switchFields } = useTwoFields(fields);
  const { base, quote, typedUnit } = fields;
  const line = (amount: Amount, content: ReactNode) => (
    <View
      style={[styles.line, isDesktop && styles.box, amount.currency !== typedUnit && styles.dimmed]}
    >
      {content}
      <Text tone="strong" style={styles.unit}>
        {amount.currency}
      </Text>
    </View>
  );
  const hairline = !isDesktop && <Line color={palette.textColor} />;
  return (
    <View>
      {line(base, <AmountField {...baseField} variant="amountToggle" />)}
      <View style={styles.separator}>
        {hairline}
        {separator ?? <SwitchButton onPress={switchFields} />}
        {hairline}
      </View>
      {line(
        quote,
        disableQuote ? (
          <Text tone="strong" style={styles.figure}>
            {quote.toInputString()}
          </Text>
        ) : (
          <AmountField {...quoteField} variant="amountToggle" />
        ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', minHeight: 48 },
  box: { minHeight: 72, backgroundColor: 'white' },
  dimmed: { opacity: 0.5 },
  unit: { fontSize: 17 },
  figure: { marginRight: 10, fontSize: 33 },
  separator: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});
