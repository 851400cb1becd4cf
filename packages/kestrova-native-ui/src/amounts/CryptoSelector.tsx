import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Triangle } from '../controls/Triangle';
import { CryptoIcon } from '../icons/CryptoIcon';
import { useTheme } from '../theme/theme';

type CryptoSelectorProps = { currency: string; openSelector: () => void };

/** The chosen currency; a press opens the choice. */
export function CryptoSelector({ currency, openSelector }: CryptoSelectorProps) {
  const { palette } = useTheme();
  return (
    <Pressable
      role="button"
      aria-haspopup="listbox"
      style={({ pressed }) => [styles.chip, pressed && styles.pressed]}
      onPress={openSelector}
    >
      <CryptoIcon name={currency.toLowerCase()} size="S" />
      <Text style={[styles.code, { color: palette.highlightedTextColor }]}>{currency}</Text>
      <View style={styles.triangle}>
        <Triangle direction="down" width={8} height={5} color={palette.textColor} />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  chip: { flexDirection: 'row', alignItems: 'center', height: 48 },
  pressed: { opacity: 0.5 },
  code: { width: 56, marginLeft: 10, fontSize: 17, fontWeight: '500' },
  triangle: { marginRight: 16 },
});
