import { Text, Toggle, useTheme } from 'kestrova-native-ui';
import { Pressable, StyleSheet, View } from 'react-native';
import type { PaymentMethod } from '@/api/money/orders';
import { hasText, useTranslate } from '@/services/i18n';

type DebitBoxProps = {
  paymentType: PaymentMethod;
  isOn: boolean;
  onToggle: (isOn: boolean) => void;
};

/** Lets the balance pay as much as it can, and the chosen method the rest. */
export function DebitBox({ paymentType, isOn, onToggle }: DebitBoxProps) {
  const t = useTranslate();
  const { palette } = useTheme();
  const toggle = () => onToggle(!isOn);
  const title = t('trade:debit_from_twd');
  const rest = `trade:pay_off_at_${paymentType}`;
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      style={[styles.box, { backgroundColor: palette.secondaryBgColor }]}
      onPress={toggle}
    >
      <View style={styles.texts}>
        <Text tone="strong" bold>
          {title}
        </Text>
        <Text size="small" tone="quiet">
          {hasText(rest) && t(rest)}
        </Text>
      </View>
      <Toggle aria-label={title} value={isOn} onValueChange={toggle} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    marginVertical: 6,
    paddingVertical: 10,
    paddingHorizontal: 12,
    borderRadius: 4,
  },
  texts: { flex: 1 },
});
