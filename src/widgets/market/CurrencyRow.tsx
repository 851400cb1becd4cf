import { CryptoIcon, useTheme } from 'kestrova-native-ui';
import { StyleSheet, Text, View } from 'react-native';
import { useCurrencyName } from './useCurrencyName';

/** A coin's mark, its code and its name. */
export function CurrencyRow({ item }: { item: string }) {
  const { palette } = useTheme();
  const name = useCurrencyName(item);
  return (
    <View style={styles.row}>
      <CryptoIcon name={item.toLowerCase()} size="XS" />
      <Text style={[styles.code, { color: palette.highlightedTextColor }]}>{item}</Text>
      <Text numberOfLines={1} style={[styles.name, { color: palette.tipTextColor }]}>
        {name}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', minHeight: 48 },
  code: { marginLeft: 12, fontSize: 16, fontWeight: '500' },
  name: { flex: 1, marginLeft: 8, fontSize: 14 },
});
