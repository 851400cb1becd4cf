import { CryptoIcon, Text, Triangle, useTheme } from 'kestrova-native-ui';
import { Pressable, StyleSheet, View } from 'react-native';

type CurrencyBoxProps = { caption: string; currency: string; onPress: () => void };

/** One side of a pair; a press leads to the others. */
export function CurrencyBox({ caption, currency, onPress }: CurrencyBoxProps) {
  const { palette } = useTheme();
  return (
    <Pressable
      role="button"
      aria-label={`${caption}, ${currency}`}
      style={[styles.box, { borderColor: palette.borderColor }]}
      onPress={onPress}
    >
      <CryptoIcon name={currency.toLowerCase()} size="S" />
      <View style={styles.fill}>
        <Text size="tiny">{caption}</Text>
        <Text tone="strong" bold>
          {currency}
        </Text>
      </View>
      <Triangle direction="down" width={8} height={6} color={palette.textColor} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  box: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    padding: 8,
    borderWidth: 1,
    borderRadius: 8,
  },
  fill: { flex: 1 },
});
