import { useNavigation } from '@react-navigation/native';
import { AnimatedHeaderScrollView, HeaderButtons, HeaderIcon, useTheme } from 'kestrova-native-ui';
import { useLayoutEffect } from 'react';
import { Platform, RefreshControl, View } from 'react-native';
import { useIsRefreshing, useStream } from '@/api/stream/StreamProvider';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { PendingOrderReceipt } from '@/widgets/orders/PendingOrderReceipt';
import { CampaignCarousel } from './parts/CampaignCarousel';
import { FeatureButtons } from './parts/FeatureButtons';
import { MarketHeader } from './parts/MarketHeader';
import { MarketList } from './parts/MarketList';

/** The first screen: what the coins cost now, and the ways into everything else. */
export function MarketScreen() {
  const t = useTranslate();
  const { palette, styles, transparentNavigationOptions } = useTheme();
  const navigation = useNavigation();
  const { refresh } = useStream();
  const isRefreshing = useIsRefreshing();

  useLayoutEffect(() => {
    navigation.setOptions({
      ...transparentNavigationOptions,
      title: '',
      headerLeft: () => (
        <HeaderButtons>
          <HeaderIcon
            name="pref-notification"
            aria-label={t('announcement:nav_title')}
            onPress={() =>
              NavigationService.navigateWebView(
                t('announcement:nav_title'),
                t('announcement:nav_link'),
              )
            }
          />
        </HeaderButtons>
      ),
    });
  }, [navigation, t, transparentNavigationOptions]);

  return (
    <View style={styles.container}>
      <AnimatedHeaderScrollView
        headerTitle={t('tabs:market')}
        refreshControl={
          <RefreshControl
            refreshing={Platform.OS !== 'ios' && isRefreshing}
            onRefresh={refresh}
            colors={[palette.primaryColor]}
          />
        }
      >
        <CampaignCarousel isMini />
        <MarketHeader />
        <FeatureButtons />
        <MarketList />
      </AnimatedHeaderScrollView>
      <PendingOrderReceipt />
    </View>
  );
}
