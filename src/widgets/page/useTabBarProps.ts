import { MAX_WIDTH, useResponsive, useTheme } from 'kestrova-native-ui';
import { Platform } from 'react-native';

/** The options that every bar of top tabs starts from. */
export function useTabBarProps() {
  const { isDesktop } = useResponsive();
  const { palette } = useTheme();
  return {
    lazy: true,
    animationEnabled: Platform.OS !== 'web',
    tabBarActiveTintColor: palette.barItemTintColor,
    tabBarInactiveTintColor: palette.barItemColor,
    tabBarLabelStyle: { textTransform: 'none', fontSize: 14, fontWeight: 'bold' },
    tabBarItemStyle: { padding: 0, minHeight: 37, ...(isDesktop && { width: 100 }) },
    tabBarIndicatorStyle: { height: 3, bottom: -3, backgroundColor: palette.barItemTintColor },
    tabBarStyle: {
      marginBottom: 3,
      height: 37,
      backgroundColor: palette.barColor,
      ...(isDesktop && {
        width: MAX_WIDTH,
        height: 42,
        marginHorizontal: 'auto',
        backgroundColor: 'transparent',
        boxShadow: 'none',
      }),
    },
    tabBarIndicatorContainerStyle: isDesktop && { left: 0, right: 'auto', marginBottom: 3 },
  } as const;
}
