import {
  AnimatedHeaderScrollView,
  HeaderButtons,
  HeaderIcon,
  themes,
  useTheme,
} from 'kestrova-native-ui';
import { Platform, RefreshControl, View } from 'react-native';
import { useIsRefreshing, useStream } from '@/api/stream/StreamProvider';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { PendingOrderReceipt } from '@/widgets/orders/PendingOrderReceipt';
import { CampaignCarousel } from './parts/CampaignCarousel';
import { FeatureButtons } from './parts/FeatureButtons';
import { MarketHeader } from './parts/MarketHeader';
import { MarketList } from './parts/MarketList';

/** Stands with the route: a header that the screen set by itself would be drawn twice at the start. */
export const marketHeader = {
  ...themes.light.transparentNavigationOptions,
  headerTitle: () => null,
  headerLeft: () => <AnnouncementsButton />,
};

function AnnouncementsButton() {
  const t = useTranslate();
  const title = t('announcement:nav_title');
  return (
    <HeaderButtons>
      <HeaderIcon
        name="pref-notification"
        aria-label={title}
        onPress={() => NavigationService.navigateWebView(title, t('announcement:nav_link'))}
      />
    </HeaderButtons>
  );
}

/** The first screen: what the coins cost now, and the ways into everything else. */
export function MarketScreen() {
  const t = useTranslate();
  const { palette, styles } = useTheme();
  const { refresh } = useStream();
  const isRefreshing = useIsRefreshing();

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
