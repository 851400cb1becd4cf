import { Text } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import type { HeldCurrency } from '@/api/money/usePortfolio';
import { useTranslate } from '@/services/i18n';
import { useAmounts } from './useAmounts';

/** Tells beside an amount how much of it is at the member's disposal. */
export function HeldAmounts({ currency, balance, locked }: HeldCurrency) {
  const t = useTranslate();
  const { amount } = useAmounts();
  const rows = [
    [t('asset:available'), balance],
    [t('asset:locked'), locked],
  ] as const;
  return (
    <View style={styles.box}>
      {rows.map(([label, value]) => (
        <View key={label} style={styles.row}>
          <Text size="tiny" tone="light">
            {label}
          </Text>
          <Text size="tiny" tone="light" bold>
            {amount(value)} {currency}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    top: -4,
    left: '100%',
    zIndex: 1,
    minWidth: 200,
    gap: 2,
    marginLeft: 8,
    padding: 8,
    borderRadius: 4,
    backgroundColor: '#424242',
    pointerEvents: 'none',
  },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
});
