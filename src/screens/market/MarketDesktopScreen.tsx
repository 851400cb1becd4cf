import { MLoadingSpinner, SvgIcon, Text, useTheme } from 'kestrova-native-ui';
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, TextInput, View } from 'react-native';
import { DEFAULT_CURRENCY } from '@/api/currency';
import { useAvailableCurrencies } from '@/api/records/currencies';
import { useTranslate } from '@/services/i18n';
import type { ScreenProps } from '@/services/routes';
import { useCurrencyName } from '@/widgets/market/useCurrencyName';
import { PendingOrderReceipt } from '@/widgets/orders/PendingOrderReceipt';
import { NothingFound } from '@/widgets/page/NothingFound';
import { OpeningFocus } from '@/widgets/page/OpeningFocus';
import { BuySellButtons } from './parts/BuySellButtons';
import { CurrencyLink } from './parts/CurrencyLink';
import { MarketCurrencyRow } from './parts/MarketCurrencyRow';
import { openPriceAlert } from './parts/openPriceAlert';
import { RangeSelector } from './parts/RangeSelector';
import { TrendView } from './parts/TrendView';
import { matching } from './rules';

/** For windows that are narrower than the page. Only browsers know it. */
const SIDEWAYS = { overflowX: 'auto' } as object;

/** A wide page's market: all coins at the left, the chosen one at the right. */
export function MarketDesktopScreen({ route }: ScreenProps<'Market' | 'MarketDetail'>) {
  const t = useTranslate();
  const { palette, styles: shared } = useTheme();
  const { data: available } = useAvailableCurrencies();
  const asked = route.params?.currency;
  const currency = asked && available.includes(asked) ? asked : DEFAULT_CURRENCY;
  const name = useCurrencyName(currency);

  if (available.length === 0) return <MLoadingSpinner />;
  return (
    <>
      <ScrollView
        style={[SIDEWAYS, { backgroundColor: palette.secondaryBgColor }]}
        contentContainerStyle={styles.page}
      >
        <View style={[styles.block, { borderColor: palette.divider }]}>
          <View style={[styles.detail, { borderColor: palette.divider }]}>
            <OpeningFocus key={currency} title={`${name} (${currency}) - ${t('tabs:market')}`} />
            <View style={[styles.bar, { borderColor: palette.divider }]}>
              <MarketCurrencyRow currency={currency} isTitle />
              <Pressable
                role="button"
                aria-label={t('price_alert:create')}
                style={styles.bell}
                onPress={() => void openPriceAlert(currency)}
              >
                <SvgIcon name="icon-add-notification" size={25} color={palette.textColor} />
              </Pressable>
              <View style={shared.fill} />
              <View style={styles.buttons}>
                <BuySellButtons currency={currency} />
              </View>
            </View>
            <View style={shared.fill}>
              <TrendView currency={currency} />
              <View style={styles.ranges}>
                <RangeSelector />
              </View>
            </View>
          </View>
          <CurrencyList available={available} selected={currency} />
        </View>
        <Text size="tiny" tone="quiet" style={styles.footnote}>
          {t('trade:market_price_footnote')}
        </Text>
      </ScrollView>
      <PendingOrderReceipt />
    </>
  );
}

type CurrencyListProps = { available: string[]; selected: string };

function CurrencyList({ available, selected }: CurrencyListProps) {
  const t = useTranslate();
  const { palette, styles: shared } = useTheme();
  const [filter, setFilter] = useState('');
  const found = matching(available, filter);
  return (
    <View style={styles.list}>
      <View style={[styles.bar, { borderColor: palette.divider }]}>
        <SvgIcon name="icon-search" size={22} color={palette.tabBarItemColor} />
        <TextInput
          value={filter}
          onChangeText={setFilter}
          placeholder={t('yield:filter_placeholder')}
          placeholderTextColor={palette.placeholderColor}
          aria-label={t('yield:filter_placeholder')}
          autoCapitalize="characters"
          autoCorrect={false}
          blurOnSubmit={false}
          style={[styles.filter, { color: palette.highlightedTextColor }]}
        />
        {filter !== '' && (
          <Pressable role="button" aria-label={t('clear')} onPress={() => setFilter('')}>
            <SvgIcon name="ion-ios-close-circle" size={22} color={palette.tabBarItemColor} />
          </Pressable>
        )}
      </View>
      <ScrollView style={shared.fill}>
        {found.map((code) => (
          <CurrencyLink key={code} currency={code} isSelected={code === selected} />
        ))}
        {found.length === 0 && <NothingFound />}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', paddingTop: 40, paddingBottom: 40, minWidth: 1058 },
  // The keyboard comes to the chosen coin first, and then to the long list, which stands in front of it.
  block: { flexDirection: 'row-reverse', height: 680, borderWidth: 1, borderRadius: 4 },
  list: { width: 230 },
  detail: { width: 796, borderLeftWidth: 1 },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 64,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
  },
  filter: { flex: 1, minWidth: 0, marginHorizontal: 8, height: 40, fontSize: 15, outlineWidth: 0 },
  bell: { marginHorizontal: 10 },
  buttons: { width: 232 },
  ranges: { position: 'absolute', top: 18, right: 20, width: 232 },
  footnote: { width: 1026, marginTop: 16 },
});
