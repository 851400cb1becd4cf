import { StyleSheet, View } from 'react-native';
import { Text } from '../controls/Text';
import { Touchable } from '../controls/Touchable';
import { Triangle } from '../controls/Triangle';
import { CryptoIcon } from '../icons/CryptoIcon';
import { useTheme } from '../theme/theme';

type CryptoSelectorProps = { currency: string; openSelector: () => void };

/** The chosen currency; a press opens the choice. */
export function CryptoSelector({ currency, openSelector }: CryptoSelectorProps) {
  const { palette } = useTheme();
  return (
    <Touchable aria-haspopup="listbox" style={styles.chip} onPress={openSelector}>
      <CryptoIcon name={currency.toLowerCase()} size="S" />
      <Text tone="strong" bold style={styles.code}>
        {currency}
      </Text>
      <View style={styles.triangle}>
        <Triangle direction="down" width={8} height={5} color={palette.textColor} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  chip: { flexDirection: 'row', alignItems: 'center', height: 48 },
  code: { width: 56, marginLeft: 10, fontSize: 17 },
  triangle: { marginRight: 16 },
});
