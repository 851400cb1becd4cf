import {
  createBottomTabNavigator,
  type BottomTabNavigationOptions,
} from '@react-navigation/bottom-tabs';
import { DEVICE_LAYOUT, SvgIcon, themes, type IconName } from 'kestrova-native-ui';
import type { ComponentType, ReactNode } from 'react';
import { Platform, View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { getAuth } from '@/api/records/session';
import { translate, useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import type { TextKey } from '@/texts/texts';
import { NotificationBadge } from '@/widgets/page/NotificationBadge';
import { Frozen } from './Frozen';
import { LandingScreen, MarketTab } from './routes/market';
import { NftMarketScreen } from './routes/nft';
import { ProfileTab } from './routes/profile';
import { AssetTab } from './routes/wallet';
import { YieldTab } from './routes/yield';
import { ScreenFrame } from './ScreenFrame';
import { showsBar } from './stack';
import { wayBack } from './wayBack';

const { palette, defaultNavigationOptions } = themes.light;

type Tab = {
  screen: ComponentType<never> | { config: object };
  label: TextKey;
  icon: IconName;
  testID: string;
  path?: string;
  /** The screen beneath whatever a link opens in the tab. */
  initial?: string;
  badge?: boolean;
  options?: () => BottomTabNavigationOptions;
};

const toTab = ({ screen, label, icon, testID, path, initial, badge, options }: Tab) => ({
  screen: screen as ComponentType,
  linking: { ...(path && { path }), ...(initial && { initialRouteName: initial }) },
  options: () => ({
    tabBarLabel: translate(label),
    // Without it an iPhone reads "tab, 4 of 5": in English, and with the hidden tab counted.
    tabBarAccessibilityLabel: translate(label),
    tabBarIcon: ({ color }: { color: string }) => (
      <View>
        <SvgIcon name={icon} color={color} />
        {badge && <NotificationBadge />}
      </View>
    ),
    tabBarButtonTestID: testID,
    ...options?.(),
  }),
});

/** The wallet is for members: whoever isn't one yet is led to the step that is missing. */
function openWallet(event: { preventDefault: () => void }) {
  event.preventDefault();
  const { accessToken, isActivated } = getAuth();
  if (!accessToken) NavigationService.navigate('SignInModal', { screen: 'SignIn' });
  else if (isActivated === false) NavigationService.navigate('EmailVerificationModal');
  else NavigationService.navigate('AssetTab', { screen: 'Asset' });
}

/** The tab bar lies above the phone's own bar, and has made room for that already. */
const AboveBar = ({ children }: { children: ReactNode }) => (
  <SafeAreaInsetsContext value={{ ...useSafeAreaInsets(), ...(showsBar && { bottom: 0 }) }}>
    {children}
  </SafeAreaInsetsContext>
);

export const BottomTab = createBottomTabNavigator({
  ...wayBack,
  screenOptions: {
    headerShown: false,
    tabBarActiveTintColor: palette.tabBarItemTintColor,
    tabBarInactiveTintColor: palette.tabBarItemColor,
    // Chinese characters need a taller line than the bar leaves to its labels.
    tabBarLabelStyle: { fontSize: 11, lineHeight: 15 },
    tabBarIconStyle: { height: 23 },
    tabBarStyle: {
      backgroundColor: palette.tabBarColor,
      borderTopColor: palette.tabBarBorderColor,
      ...(!showsBar && { display: 'none' }),
    },
  },
  screenLayout: ({ options, children }) => (
    <Frozen>
      <AboveBar>
        <ScreenFrame name={options.title}>{children}</ScreenFrame>
      </AboveBar>
    </Frozen>
  ),
  screens: {
    // The web site's front page; a phone starts with the market.
    ...(!showsBar && {
      Landing: {
        screen: LandingScreen,
        linking: { path: '' },
        options: () => ({ title: translate('landing:title') }),
      },
    }),
    MarketTab: toTab({
      ...MarketTab,
      label: 'tabs:market',
      icon: 'nav-market',
      testID: 'btn_market',
    }),
    YieldTab: toTab({
      ...YieldTab,
      label: 'tabs:yield',
      icon: 'nav-lending',
      testID: 'btn_yield',
    }),
    NftMarketTab: toTab({
      screen: NftMarketScreen,
      label: 'tabs:nft',
      icon: 'nav-nft',
      testID: 'btn_nft',
      path: 'nft_market',
      options: () => ({
        ...(DEVICE_LAYOUT.isMobile && {
          headerShown: true,
          headerTitleAlign: 'center',
          headerStyle: defaultNavigationOptions.headerStyle,
          headerTintColor: defaultNavigationOptions.headerTintColor,
        }),
        title: translate('nft_market:title'),
        ...(Platform.OS === 'ios' && { tabBarItemStyle: { display: 'none' } }),
      }),
    }),
    AssetTab: {
      ...toTab({
        ...AssetTab,
        label: 'tabs:asset',
        icon: 'nav-wallet',
        testID: 'btn_asset',
      }),
      listeners: { tabPress: openWallet },
    },
    ProfileTab: toTab({
      ...ProfileTab,
      label: 'tabs:profile',
      icon: 'nav-account',
      testID: 'btn_profile',
      badge: true,
    }),
  },
}).with(({ Navigator }) => {
  useTranslate();
  return <Navigator />;
});
