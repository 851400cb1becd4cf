import { QoxList, QoxListItem, SvgIcon, useTheme } from 'kestrova-native-ui';
import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslate } from '@/app/services/i18n';
import { NavigationService } from '@/app/services/navigation';
import { CurrencyRow } from '@/widgets/market/CurrencyRow';
import { matching } from '../rules';

/** A found coin takes the place of the search, so that the way back leads to the market. */
const searchResult = (currencies: string[]) => (text: string) => (
  <QoxList
    data={matching(currencies, text)}
    keyExtractor={(code: string) => code}
    keyboardShouldPersistTaps="handled"
    renderItem={({ item }: { item: string }) => (
      <QoxListItem onPress={() => NavigationService.replace('MarketDetail', { currency: item })}>
        <CurrencyRow item={item} />
      </QoxListItem>
    )}
  />
);

/** Search and edit, at the right of the list's title. */
export function ActionButtons({ currencies }: { currencies: string[] }) {
  const t = useTranslate();
  const { palette } = useTheme();
  const search = () =>
    NavigationService.navigate('Search', {
      searchPlaceholder: t('yield:filter_placeholder'),
      renderSearchResult: searchResult(currencies),
      onChangeSearchText: () => {},
      withInsetsBottom: false,
    });
  const buttons = [
    { icon: 'icon-search', label: t('yield:filter_placeholder'), onPress: search },
    {
      icon: 'icon-edit',
      label: t('edit_market:edit_market_list'),
      onPress: () => NavigationService.navigate('MarketEdit'),
    },
  ];
  return (
    <View style={styles.buttons}>
      {buttons.map(({ icon, label, onPress }) => (
        <Pressable
          key={icon}
          role="button"
          aria-label={label}
          style={styles.button}
          onPress={onPress}
        >
          <SvgIcon name={icon} size={24} color={palette.textColor} />
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row' },
  button: { padding: 8 },
});
