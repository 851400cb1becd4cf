import {
  ResponsiveHeader,
  ResponsiveView,
  SearchBar,
  useResponsive,
  useTheme,
} from 'kestrova-native-ui';
import { useState } from 'react';
import { Platform, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ScreenProps } from '@/services/routes';

/** A field to type in, and below it whatever the screen that opened this one finds for the text. */
export function SearchScreen({ route }: ScreenProps<'Search'>) {
  const {
    withInsetsBottom = true,
    searchPlaceholder,
    renderSearchResult,
    onChangeSearchText,
  } = route.params;
  const { isDesktop } = useResponsive();
  const { styles } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const [text, setText] = useState('');

  function change(next: string) {
    onChangeSearchText(next);
    setText(next);
  }

  const searchBar = (
    <SearchBar
      variant={isDesktop ? 'desktopDefault' : 'default'}
      placeholder={searchPlaceholder}
      autoCapitalize="none"
      autoCorrect={false}
      autoFocus
      // Whoever turns the phone gets a new field.
      defaultValue={text}
      onChangeText={change}
      onClear={() => change('')}
    />
  );

  return (
    <View style={[styles.container, withInsetsBottom && { paddingBottom: bottom }]}>
      <ResponsiveHeader
        title={searchPlaceholder}
        headerTitle={() => searchBar}
        headerTitleContainerStyle={{ flex: 1, marginHorizontal: 0, maxWidth: '100%' }}
        headerRightContainerStyle={{ display: 'none' }}
        headerLeftContainerStyle={
          Platform.OS === 'ios' ? { display: 'none' } : { flexGrow: 0, flexBasis: 'auto' }
        }
      />
      <ResponsiveView fill>
        {isDesktop && searchBar}
        {renderSearchResult(text)}
      </ResponsiveView>
    </View>
  );
}
