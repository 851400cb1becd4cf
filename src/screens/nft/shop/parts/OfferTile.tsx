import { Text } from 'kestrova-native-ui';
import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { NftImage } from '@/widgets/nft/NftImage';
import type { Offer } from '../operations';
import { labelOf, timeOf } from '../rules';
import { useNow } from '../useNow';
import { Price } from './Price';

type OfferTileProps = { offer: Offer; collectionId: string };

/** An item on sale, with what keeps it from being bought. */
export function OfferTile({ offer, collectionId }: OfferTileProps) {
  const t = useTranslate();
  const { id, name, price, publicSaleStartAt, publicSaleEndAt } = offer;
  const now = useNow(timeOf(publicSaleStartAt), timeOf(publicSaleEndAt));
  const label = labelOf(offer, now);
  return (
    <Pressable
      role="link"
      onPress={() => NavigationService.navigate('NftMarketDetail', { collectionId, marketId: id })}
      style={styles.tile}
    >
      <View>
        <NftImage {...offer} style={styles.picture} />
        {label && (
          <View style={styles.label}>
            <Text size="small" tone="light">
              {t(`nft_market:label.${label}`).toUpperCase()}
            </Text>
          </View>
        )}
      </View>
      <View style={styles.texts}>
        <Text numberOfLines={1}>{name}</Text>
        <Price value={price} />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  tile: { borderWidth: 1, borderColor: '#ebebeb', borderRadius: 6, overflow: 'hidden' },
  picture: { aspectRatio: 1 },
  label: {
    position: 'absolute',
    bottom: 8,
    left: 8,
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderRadius: 4,
    backgroundColor: 'rgba(38, 38, 38, 0.8)',
  },
  texts: { gap: 4, padding: 12 },
});
