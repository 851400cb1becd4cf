import { CryptoIcon, useTheme } from 'kestrova-native-ui';
import { StyleSheet, Text, View } from 'react-native';
import { useCurrencyName } from '@/widgets/market/useCurrencyName';

type MarketCurrencyRowProps = { currency: string; isTitle?: boolean };

/** A coin's mark, code and name, as a row of the wide page's list or as its title. */
export function MarketCurrencyRow({ currency, isTitle = false }: MarketCurrencyRowProps) {
  const { palette } = useTheme();
  const size = isTitle ? styles.title : styles.text;
  return (
    <View {...(isTitle && { role: 'heading', 'aria-level': 1 })} style={styles.row}>
      <CryptoIcon name={currency.toLowerCase()} size={isTitle ? 'S' : 'XS'} />
      <Text style={[size, styles.code, { color: palette.highlightedTextColor }]}>{currency}</Text>
      <Text numberOfLines={1} style={[size, styles.name, { color: palette.tipTextColor }]}>
        {useCurrencyName(currency)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  text: { fontSize: 17 },
  title: { fontSize: 24 },
  code: { marginLeft: 8, fontWeight: '500' },
  name: { flexShrink: 1, marginLeft: 8 },
});
