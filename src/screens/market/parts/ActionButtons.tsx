import { SvgIcon, useTheme } from 'kestrova-native-ui';
import { lazy } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslate } from '@/app/services/i18n';
import { NavigationService } from '@/app/services/navigation';

const SearchResult = lazy(async () => ({
  default: (await import('./SearchResult')).SearchResult,
}));

/** Search and edit, at the right of the list's title. */
export function ActionButtons({ currencies }: { currencies: string[] }) {
  const t = useTranslate();
  const { palette } = useTheme();
  const search = () =>
    NavigationService.navigate('Search', {
      searchPlaceholder: t('yield:filter_placeholder'),
      renderSearchResult: (text) => <SearchResult currencies={currencies} text={text} />,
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
