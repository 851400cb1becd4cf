import { Text, useResponsive } from 'kestrova-native-ui';
import { Image, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import banner from '@/assets/images/nft-cart-banners.png';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { NftImage } from '@/widgets/nft/NftImage';
import { DesktopPageFooter } from '@/widgets/page/DesktopPageFooter';
import { Loaded } from '@/widgets/page/Loaded';
import { useHomeList } from './operations';

/** The NFT market's front page. */
export function NftMarketScreen() {
  const t = useTranslate();
  const { isDesktop } = useResponsive();
  const list = useHomeList();
  return (
    <ScrollView style={styles.page}>
      <View style={styles.banner}>
        <View style={[styles.band, isDesktop && styles.row]}>
          <View style={isDesktop ? styles.wideTexts : styles.texts}>
            <Text
              size="title"
              aria-level={isDesktop ? 1 : 2}
              centred={!isDesktop}
              style={isDesktop ? styles.wideHeadline : styles.headline}
            >
              {t('nft_market:headline')}
            </Text>
            <Text centred={!isDesktop} style={isDesktop ? styles.wideFeature : styles.feature}>
              {t('nft_market:home_feature')}
            </Text>
          </View>
          <View style={styles.picture}>
            <Image source={banner} resizeMode="contain" style={styles.fill} />
          </View>
        </View>
      </View>
      <View style={styles.band}>
        <Text centred>{t('nft_market:ongoing_events').toUpperCase()}</Text>
        <Text size="title" centred style={isDesktop ? styles.wideHeadline : styles.headline}>
          {t('nft_market:event_title').toUpperCase()}
        </Text>
        <Loaded query={list}>
          {(collections) => (
            <View style={styles.collections}>
              {collections.map(({ id, name, ...picture }) => (
                <Pressable
                  key={id}
                  role="link"
                  onPress={() =>
                    NavigationService.navigate('NftMarketModal', {
                      screen: 'NftMarketCollection',
                      params: { collectionId: id },
                    })
                  }
                  style={isDesktop ? styles.wideTile : styles.tile}
                >
                  <NftImage {...picture} style={isDesktop ? styles.widePicture : styles.cover} />
                  <Text tone="light" numberOfLines={1} style={styles.name}>
                    {name}
                  </Text>
                </Pressable>
              ))}
            </View>
          )}
        </Loaded>
      </View>
      {isDesktop && <DesktopPageFooter />}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  fill: { width: '100%', height: '100%' },
  page: { flex: 1, backgroundColor: '#f8f8f8' },
  banner: {
    borderBottomLeftRadius: 40,
    borderBottomRightRadius: 40,
    backgroundColor: 'white',
  },
  band: { width: '100%', maxWidth: 1248, marginHorizontal: 'auto', padding: 24 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 24 },
  texts: { gap: 12, marginBottom: 16 },
  wideTexts: { flexShrink: 1, gap: 24, width: 480 },
  headline: { fontSize: 32, fontWeight: 'bold' },
  wideHeadline: { fontSize: 52, fontWeight: 'bold' },
  feature: { fontSize: 17 },
  wideFeature: { fontSize: 30 },
  picture: {
    flexShrink: 1,
    width: '100%',
    maxWidth: 712,
    aspectRatio: 1.62,
    marginHorizontal: 'auto',
  },
  collections: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: 24,
    paddingVertical: 24,
  },
  tile: { width: '100%' },
  wideTile: { width: '48.5%' },
  cover: { aspectRatio: 1.24, borderTopLeftRadius: 6, borderTopRightRadius: 6 },
  widePicture: { aspectRatio: 1.44, borderTopLeftRadius: 6, borderTopRightRadius: 6 },
  name: {
    padding: 16,
    borderBottomLeftRadius: 6,
    borderBottomRightRadius: 6,
    backgroundColor: '#262626',
    fontSize: 20,
    fontWeight: '600',
  },
});
