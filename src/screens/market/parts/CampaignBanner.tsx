import { Image, Platform, Pressable, StyleSheet, View } from 'react-native';
import type { ResultOf } from '@/api/graphql';
import { Analytics, GA4_EVENTS } from '@/services/analytics';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { openUrl } from '@/widgets/links/openUrl';
import type { GET_CAMPAIGNS } from '../operations';

type Campaign = NonNullable<ResultOf<typeof GET_CAMPAIGNS>['campaigns']>[number];

type CampaignBannerProps = {
  item: Campaign;
  isMini: boolean;
  size: { width: number; height: number };
};

export function CampaignBanner({ item, isMini, size }: CampaignBannerProps) {
  const t = useTranslate();
  const { url, name, browser } = item;
  const uri = isMini ? item.mobile_banner_url : item.banner_url;
  const picture = (
    <View style={[styles.banner, size]}>{uri && <Image source={{ uri }} style={size} />}</View>
  );
  if (!url) return picture;

  function open(address: string) {
    Analytics.trackFirebaseEvent(GA4_EVENTS.CAMPAIGN.CAMPAIGN_CLICK, { name: name ?? '' });
    if (browser || Platform.OS === 'web') void openUrl(address);
    else NavigationService.navigateWebView(t('common:campaign'), address);
  }
  return (
    <Pressable
      role="link"
      aria-label={name ?? undefined}
      style={styles.link}
      onPress={() => open(url)}
    >
      {picture}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  link: { outlineOffset: -2 },
  banner: { backgroundColor: 'rgb(231, 231, 231)' },
});
