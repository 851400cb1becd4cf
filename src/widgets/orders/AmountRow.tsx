import { MComboRow, Text } from 'kestrova-native-ui';
import { StyleSheet } from 'react-native';

type AmountRowProps = { label: string; amount: string; currency: string | null };

/** The amount that a summary is about. */
export const AmountRow = ({ label, amount, currency }: AmountRowProps) => (
  <MComboRow
    label={label}
    valueView={
      <Text size="figure" style={styles.amount}>
        {amount} <Text size="body">{currency}</Text>
      </Text>
    }
  />
);

const styles = StyleSheet.create({ amount: { textAlign: 'right' } });
