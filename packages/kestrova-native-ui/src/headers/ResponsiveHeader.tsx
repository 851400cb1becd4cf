import { useNavigation } from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';
import { useLayoutEffect, type ReactNode } from 'react';
import { Text, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { useResponsive } from '../layout/responsive';
import { useTheme } from '../theme/theme';
import { HeaderBackButton } from './backButtons';
import { HeaderVariant } from './HeaderButtons';

type ResponsiveHeaderProps = Omit<StackNavigationOptions, 'headerLeft' | 'headerRight'> & {
  /** Without it there is the navigator's own way back, or a back button. */
  headerLeft?: (() => ReactNode) | null;
  headerRight?: (() => ReactNode) | null;
  /** Of the title and of the row on a wide page. */
  titleStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
};

/**
 * A screen's header, declared once for both layouts: on a phone these are the options of the navigator's header, on a
 * wide page, which has no such header, a row at this place.
 */
export function ResponsiveHeader({ titleStyle, style, ...options }: ResponsiveHeaderProps) {
  const navigation = useNavigation();
  const { isDesktop } = useResponsive();
  const theme = useTheme();

  // A window that is made narrower, or a page that is magnified, changes from one header to the other.
  useLayoutEffect(() => navigation.setOptions({ headerShown: !isDesktop, ...options }));

  if (!isDesktop) return null;
  const { title, headerLeft = () => <HeaderBackButton />, headerRight } = options;
  return (
    <HeaderVariant value="desktopDefault">
      <View style={[theme.styles.headerContainer, style]}>
        {!!title && (
          <Text role="heading" aria-level={1} style={[theme.styles.headerTitle, titleStyle]}>
            {title}
          </Text>
        )}
        <View style={theme.styles.headerItemContainer}>{headerLeft?.()}</View>
        <View style={theme.styles.headerItemContainer}>{headerRight?.()}</View>
      </View>
    </HeaderVariant>
  );
}
