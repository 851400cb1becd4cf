import { showSnackBar, SvgIcon, useTheme, type IconName } from 'kestrova-native-ui';
import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';

/** Search and edit, at the right of the list's title. */
export function ActionButtons({ currencies }: { currencies: string[] }) {
  const t = useTranslate();
  const { palette } = useTheme();

  async function search() {
    // The first page does without lists, and after a new release theirs may be gone from the server.
    const found = await import('./SearchResult').catch(() => undefined);
    if (!found) return showSnackBar(t('error:network_error'), { status: 'error' });
    const { SearchResult } = found;
    NavigationService.navigate('Search', {
      searchPlaceholder: t('yield:filter_placeholder'),
      renderSearchResult: (text) => <SearchResult currencies={currencies} text={text} />,
      onChangeSearchText: () => {},
      withInsetsBottom: false,
    });
  }

  const buttons: { icon: IconName; label: string; onPress: () => void }[] = [
    { icon: 'icon-search', label: t('yield:filter_placeholder'), onPress: () => void search() },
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
