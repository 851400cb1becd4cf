import {
  amountEntry,
  formatDecimal,
  getFractionDigits,
  IconButton,
  Text,
  TextInput,
  useTheme,
} from 'kestrova-native-ui';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/services/i18n';

type PriceEntryProps = {
  symbol: string;
  precision: number;
  /** Plain decimal text, which may still end with a point; empty when there is none. */
  price: string;
  onChange: (price: string) => void;
};

const grouped = (price: string) => price && formatDecimal(price, getFractionDigits(price));

/** A price to type, grouped by thousands while nobody does. Unlike an amount it may be empty, which differs from 0. */
export function PriceEntry({ symbol, precision, price, onChange }: PriceEntryProps) {
  const t = useTranslate();
  const { palette } = useTheme();
  const [isFocused, setIsFocused] = useState(false);
  const { editText } = amountEntry({
    amount: price,
    onChange,
    precision,
    maxDigits: 15,
    allowEmpty: true,
    wrongInputMessage: t('trade:wrong_input'),
  });
  return (
    <View style={styles.row}>
      <Text size="figure">{symbol}</Text>
      <TextInput
        fill
        size="XL"
        aria-label={t('price_alert:target_price')}
        keyboardType="decimal-pad"
        returnKeyType="done"
        autoComplete="off"
        value={isFocused ? price : grouped(price)}
        onChangeText={editText}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        buttons={
          price ? (
            <IconButton
              name="ion-ios-close-circle"
              size={20}
              color={palette.closeButtonColor}
              aria-label={t('common:clear')}
              onPress={() => onChange('')}
            />
          ) : undefined
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
});
