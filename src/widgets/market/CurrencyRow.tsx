import { CryptoIcon, Text } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { useCurrencyName } from './useCurrencyName';

/** A coin's mark, its code and its name. */
export function CurrencyRow({ item }: { item: string }) {
  const name = useCurrencyName(item);
  return (
    <View style={styles.row}>
      <CryptoIcon name={item.toLowerCase()} size="XS" />
      <Text tone="strong" bold style={styles.code}>
        {item}
      </Text>
      <Text tone="quiet" numberOfLines={1} style={styles.name}>
        {name}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', minHeight: 48 },
  code: { marginLeft: 12 },
  name: { flex: 1, marginLeft: 8 },
});
