import { CryptoIcon, Text } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { useCurrencyName } from '@/widgets/market/useCurrencyName';

type MarketCurrencyRowProps = { currency: string; isTitle?: boolean };

/** A coin's mark, code and name, as a row of the wide page's list or as its title. */
export function MarketCurrencyRow({ currency, isTitle = false }: MarketCurrencyRowProps) {
  const size = isTitle ? styles.title : styles.text;
  return (
    <View {...(isTitle && { role: 'heading', 'aria-level': 1 })} style={styles.row}>
      <CryptoIcon name={currency.toLowerCase()} size={isTitle ? 'S' : 'XS'} />
      <Text tone="strong" bold style={[size, styles.code]}>
        {currency}
      </Text>
      <Text tone="quiet" numberOfLines={1} style={[size, styles.name]}>
        {useCurrencyName(currency)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  text: { fontSize: 17 },
  title: { fontSize: 24 },
  code: { marginLeft: 8 },
  name: { flexShrink: 1, marginLeft: 8 },
});
