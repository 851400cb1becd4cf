import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { NftPlaceholder } from './NftPlaceholder';
import { RasterPicture } from './RasterPicture';
import { isVector } from './vector';
import { VectorPicture } from './VectorPicture';

type NftImageProps = {
  imgUrl: string | null | undefined;
  /** Where it isn't known, the address itself has to tell. */
  imgMimeType?: string | null;
  /** Of the box that the picture fits into. */
  style?: StyleProp<ViewStyle>;
  onError?: () => void;
};

/** A picture from anybody, of whatever kind. */
export function NftImage({ imgUrl, imgMimeType, style, onError }: NftImageProps) {
  const [failed, setFailed] = useState('');
  if (!imgUrl || imgUrl === failed) return <NftPlaceholder style={style} />;
  const Picture = isVector(imgUrl, imgMimeType) ? VectorPicture : RasterPicture;
  return (
    <View style={[styles.box, style]}>
      <Picture
        address={imgUrl}
        onError={() => {
          setFailed(imgUrl);
          onError?.();
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ box: { overflow: 'hidden', backgroundColor: '#f2f2f2' } });
