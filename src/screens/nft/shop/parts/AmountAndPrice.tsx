import { PickerSelect, Text, UNKNOWN } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/services/i18n';
import type { MarketItem } from '../operations';
import { countsOf } from '../rules';
import { Price } from './Price';

type AmountAndPriceProps = {
  item: MarketItem;
  amount: string;
  setAmount: (amount: string) => void;
  /** Whether nothing can be bought now. */
  isClosed: boolean;
};

/** What a piece costs, and how many of them to buy. */
export function AmountAndPrice({ item, amount, setAmount, isClosed }: AmountAndPriceProps) {
  const t = useTranslate();
  const { left, allowed, most = 1 } = countsOf(item);
  const numbers = Array.from({ length: most }, (_, index) => String(index + 1));
  return (
    <View style={styles.block}>
      <Price value={item.price} size="figure" />
      <View style={styles.row}>
        <PickerSelect
          placeholder={t('nft_market:amount')}
          items={numbers.map((value) => ({ label: value, value }))}
          value={amount}
          onValueChanged={setAmount}
          disabled={isClosed}
          viewContainerStyle={styles.picker}
        />
        {!!item.maxSupply && (
          <View>
            <Text size="small" tone={left === 0 ? 'accent' : 'plain'}>
              {t('nft_market:buy_available', {
                availableAmount: left ?? UNKNOWN,
                maxSupply: item.maxSupply,
              })}
            </Text>
            <Text size="small">
              {t('nft_market:purchase_limit', { purchaseLimit: allowed ?? UNKNOWN })}
            </Text>
          </View>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 12, marginTop: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  picker: { width: 100 },
});
