import { Image, StyleSheet } from 'react-native';

export type PictureProps = { address: string; onError: () => void };

/** Fits into the box around it as a whole. */
export const RasterPicture = ({ address, onError }: PictureProps) => (
  <Image
    source={{ uri: address }}
    resizeMode="contain"
    // Android would unpack the largest picture whole for the smallest box. Twice the box leaves something to enlarge.
    resizeMethod="resize"
    resizeMultiplier={2}
    style={StyleSheet.absoluteFill}
    onError={onError}
  />
);
