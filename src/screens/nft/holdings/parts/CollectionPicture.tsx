import { StyleSheet, View } from 'react-native';
import { NftImage } from '@/widgets/nft/NftImage';
import { IconNftEmpty } from '@/widgets/nft/NftPlaceholder';
import type { Collection } from '../filter';

/** A collection's mark beside its name. */
export const CollectionPicture = ({
  imgUrl,
  imgMimeType,
}: Pick<Collection, 'imgUrl' | 'imgMimeType'>) =>
  imgUrl ? (
    <NftImage imgUrl={imgUrl} imgMimeType={imgMimeType} style={styles.disc} />
  ) : (
    <View style={[styles.disc, styles.empty]}>
      <IconNftEmpty width={14} height={13.3} color="rgba(255, 255, 255, 0.6)" />
    </View>
  );

const styles = StyleSheet.create({
  disc: { width: 24, height: 24, borderRadius: 12 },
  empty: { alignItems: 'center', justifyContent: 'center', backgroundColor: 'black' },
});
