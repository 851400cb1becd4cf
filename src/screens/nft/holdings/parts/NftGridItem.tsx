import { Text } from 'kestrova-native-ui';
import { memo } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { NavigationService } from '@/services/navigation';
import { NftImage } from '@/widgets/nft/NftImage';
import type { OwnedNft } from '../operations';

/** A list draws all that is in it again with every page that comes; what is the same stays as it is. */
export const NftGridItem = memo(({ item }: { item: OwnedNft }) => (
  <Pressable
    role="button"
    aria-label={item.name || item.tokenId || undefined}
    onPress={() => NavigationService.navigate('NftDetailModal', { id: item.id })}
    style={styles.tile}
  >
    <NftImage {...item} style={styles.picture} />
    <Text tone="strong" numberOfLines={1} style={styles.name}>
      {item.name}
    </Text>
  </Pressable>
));

const styles = StyleSheet.create({
  tile: { width: 171, maxWidth: '92%', marginHorizontal: 'auto', marginBottom: 22 },
  picture: { aspectRatio: 1, borderRadius: 6 },
  name: { marginTop: 6 },
});
