import {
  QoxList,
  QoxListItem,
  ResponsiveHeader,
  SvgIcon,
  Text,
  useTheme,
} from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { useFavorites } from '@/api/records/currencies';
import { updateRecord } from '@/api/records/records';
import { useTranslate } from '@/services/i18n';
import { CurrencyRow } from '@/widgets/market/CurrencyRow';
import { useOrderedCurrencies } from '@/widgets/market/useOrderedCurrencies';
import { toggleFavorite } from './rules';

const UNPINNED = '#BFBDBD';

/** Pins coins to the top of the market. Each tap counts at once. */
export function MarketEditScreen() {
  const t = useTranslate();
  const { palette, styles: shared } = useTheme();
  const favorites = useFavorites();
  const currencies = useOrderedCurrencies();
  const toggle = (code: string) =>
    updateRecord('favorite', { currencies: JSON.stringify(toggleFavorite(favorites, code)) });

  return (
    <View style={shared.container}>
      <ResponsiveHeader title={t('edit_market:edit_market_list')} />
      <QoxList
        data={currencies}
        keyExtractor={(code: string) => code}
        ListHeaderComponent={
          <Text size="small" style={styles.description}>
            {t('edit_market:edit_market_desc')}
          </Text>
        }
        renderItem={({ item }: { item: string }) => {
          const isPinned = favorites.includes(item);
          return (
            <QoxListItem
              accessoryType="custom"
              accessoryView={
                <SvgIcon
                  name="icon-top"
                  size={30}
                  color={isPinned ? palette.primaryColor : UNPINNED}
                />
              }
              role="switch"
              aria-checked={isPinned}
              onPress={() => toggle(item)}
            >
              <CurrencyRow item={item} />
            </QoxListItem>
          );
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ description: { padding: 16 } });
