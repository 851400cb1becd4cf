import { Image, StyleSheet } from 'react-native';

export type PictureProps = { address: string; onError: () => void };

/** Fits into the box around it as a whole. */
export const RasterPicture = ({ address, onError }: PictureProps) => (
  <Image
    source={{ uri: address }}
    resizeMode="contain"
    style={StyleSheet.absoluteFill}
    onError={onError}
  />
);
