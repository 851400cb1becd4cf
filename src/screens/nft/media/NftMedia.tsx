import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { NftPlaceholder } from '@/widgets/nft/NftPlaceholder';
import { chooseMedia, type Kind, type Media, type ViewerProps } from './kinds';
import { ModelMedia } from './parts/ModelMedia';
import { PictureMedia } from './parts/PictureMedia';
import { SoundMedia } from './parts/SoundMedia';
import { VideoMedia } from './parts/VideoMedia';

const VIEWERS: Record<Kind, (props: ViewerProps) => ReactNode> = {
  picture: PictureMedia,
  video: VideoMedia,
  sound: SoundMedia,
  model: ModelMedia,
};

/** An NFT itself, as large as the box that it fills. */
export function NftMedia(nft: Media) {
  const shown = chooseMedia(nft);
  if (!shown) return <NftPlaceholder style={styles.fill} />;
  const { kind, ...media } = shown;
  const { imgUrl, imgMimeType } = nft;
  const Viewer = VIEWERS[kind];
  // What went wrong with one file says nothing about the next.
  return <Viewer key={media.address} {...media} cover={{ imgUrl, imgMimeType }} />;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
