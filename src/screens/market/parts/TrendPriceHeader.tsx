import { formatTime, Text, useResponsive, useTheme } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { FIAT_CURRENCY, fiatPrecision, type FiatCurrency } from '@/api/currency';
import { useStreamPrice } from '@/api/stream/StreamProvider';
import { useTranslate } from '@/services/i18n';
import { LivePrice } from '@/widgets/market/LivePrice';
import type { TrendPoint } from '@/widgets/trend/layout';
import { usePriceTitle } from './usePriceTitle';

type TrendPriceHeaderProps = {
  currency: string;
  fiatCurrency: FiatCurrency;
  selected?: TrendPoint;
};

/** What the coin costs now, or what it cost at the selected point. */
export function TrendPriceHeader({ currency, fiatCurrency, selected }: TrendPriceHeaderProps) {
  const t = useTranslate();
  const { isDesktop } = useResponsive();
  const { bestBuyPrice, sellPrice, avgPrice } = useStreamPrice(currency, fiatCurrency);
  usePriceTitle(currency, fiatCurrency, avgPrice);

  const block = { currency, fiatCurrency };
  return (
    <View style={[styles.header, isDesktop && styles.desktop]}>
      <View style={styles.blocks}>
        {selected ? (
          <Block {...block} label={t('trade:average_price')} price={selected.y} />
        ) : (
          <>
            <Block {...block} label={t('trade:buy_price')} price={bestBuyPrice} isLive />
            <Block {...block} label={t('trade:sell_price')} price={sellPrice} isLive />
          </>
        )}
      </View>
      <Text size="tiny" tone="quiet" style={styles.date}>
        {selected && formatTime(selected.x.getTime(), 'YYYY-MM-DD HH:mm')}
      </Text>
    </View>
  );
}

type BlockProps = {
  currency: string;
  fiatCurrency: FiatCurrency;
  label: string;
  price?: string | number;
  isLive?: boolean;
};

function Block({ currency, fiatCurrency, label, price, isLive }: BlockProps) {
  const { palette } = useTheme();
  const { isDesktop } = useResponsive();
  const style = [styles.price, { color: palette.highlightedTextColor }];
  return (
    <View style={[styles.block, isDesktop && styles.desktopBlock]}>
      <Text size="small">
        {label} {FIAT_CURRENCY[fiatCurrency].dollarSymbol}
      </Text>
      <LivePrice
        value={price}
        precision={fiatPrecision(currency, fiatCurrency)}
        duration={isLive ? 0.2 : 0}
        style={style}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { paddingTop: 20, paddingHorizontal: 16, alignItems: 'center' },
  desktop: { alignItems: 'flex-start' },
  blocks: { flexDirection: 'row' },
  block: { minWidth: 150, alignItems: 'center' },
  desktopBlock: { alignItems: 'flex-start' },
  price: { marginTop: 4, fontSize: 24, fontWeight: '500' },
  // Keeps its place when it is empty, so that the chart below doesn't move.
  date: { height: 20 },
});
