import type { StaticScreenProps } from '@react-navigation/native';
import {
  ResponsiveHeader,
  ResponsiveView,
  SearchBar,
  useResponsive,
  useTheme,
} from 'kestrova-native-ui';
import { useEffect, useState } from 'react';
import { Platform, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { RouteParams } from '@/services/routes';

type Props = StaticScreenProps<Partial<RouteParams['Search']> | undefined>;

const isFunction = (value: unknown) => typeof value === 'function';

/** A field to type in, and below it whatever the screen that opened this one finds for the text. */
export function SearchScreen({ route: { params = {} } }: Props) {
  const {
    withInsetsBottom = true,
    searchPlaceholder,
    renderSearchResult,
    onChangeSearchText,
  } = params;
  const { isDesktop } = useResponsive();
  const { styles } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const [text, setText] = useState('');

  // An address can open this page, but it can't say what is searched.
  const isUsable = isFunction(renderSearchResult) && isFunction(onChangeSearchText);
  useEffect(() => {
    if (Platform.OS === 'web' && !isUsable) window.location.assign('/');
  }, [isUsable]);

  function change(next: string) {
    if (isFunction(onChangeSearchText)) onChangeSearchText?.(next);
    setText(next);
  }

  const searchBar = (
    <SearchBar
      variant={isDesktop ? 'desktopDefault' : 'default'}
      placeholder={searchPlaceholder}
      autoCapitalize="none"
      autoCorrect={false}
      autoFocus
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
        {isFunction(renderSearchResult) && renderSearchResult?.(text)}
      </ResponsiveView>
    </View>
  );
}
