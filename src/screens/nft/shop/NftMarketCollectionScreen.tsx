import { useResponsive } from 'kestrova-native-ui';
import { ScrollView, StyleSheet, View } from 'react-native';
import { NavigationService } from '@/services/navigation';
import type { ScreenProps } from '@/services/routes';
import { DesktopPageFooter } from '@/widgets/page/DesktopPageFooter';
import { Loaded } from '@/widgets/page/Loaded';
import { Screen } from '@/widgets/page/Screen';
import { OverlayPage } from '../parts/OverlayPage';
import { Description } from '../parts/texts';
import { wide, WidePage } from '../parts/WidePage';
import { useMarketCollection } from './operations';
import { CollectionHead } from './parts/CollectionHead';
import { OfferTile } from './parts/OfferTile';
import { useMissing } from './useMissing';

const openMarket = () => NavigationService.navigate('NftMarketTab');

/** A collection and what is on sale of it. */
export function NftMarketCollectionScreen({ route }: ScreenProps<'NftMarketCollection'>) {
  const { collectionId } = route.params;
  const { isDesktop } = useResponsive();
  const query = useMarketCollection(collectionId);
  useMissing(query.error);
  const { collection, markets } = query.data ?? {};

  const content = (
    <Loaded query={query}>
      {() => (
        <>
          {collection && <CollectionHead collection={collection} />}
          <View style={[styles.content, isDesktop && styles.wideContent]}>
            <Description text={collection?.description} />
            <View style={[styles.offers, isDesktop && styles.wideOffers]}>
              {markets?.map((offer) => (
                <View key={offer.id} style={isDesktop ? styles.third : styles.half}>
                  <OfferTile offer={offer} collectionId={collectionId} />
                </View>
              ))}
            </View>
          </View>
        </>
      )}
    </Loaded>
  );

  if (!collection) return <Screen>{content}</Screen>;
  const title = collection.name ?? '';
  if (isDesktop) {
    return (
      <WidePage title={title} onBack={openMarket}>
        <ScrollView>
          <View style={wide}>{content}</View>
          <DesktopPageFooter />
        </ScrollView>
      </WidePage>
    );
  }
  return (
    <OverlayPage title={title} onBack={openMarket} onRefresh={query.refetch}>
      {content}
    </OverlayPage>
  );
}

const styles = StyleSheet.create({
  content: { gap: 24, padding: 16, backgroundColor: 'white' },
  wideContent: { paddingHorizontal: 0 },
  offers: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 16, columnGap: '4%' },
  wideOffers: { rowGap: 24, columnGap: '2%' },
  half: { width: '48%' },
  third: { width: '32%' },
});
