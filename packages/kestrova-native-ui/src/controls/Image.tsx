import type { ComponentType } from 'react';
import { Image as NativeImage, type ImageProps as NativeImageProps } from 'react-native';

type ImageProps = Pick<NativeImageProps, 'width' | 'height' | 'resizeMode'> & {
  /** A picture, or a drawing that has a size of its own. */
  source: NativeImageProps['source'] | ComponentType<{ width?: number; height?: number }>;
};

export const Image = ({ source: Source, width, height, resizeMode }: ImageProps) =>
  typeof Source === 'function' ? (
    <Source width={width} height={height} />
  ) : (
    <NativeImage
      source={Source}
      resizeMode={resizeMode}
      // Browsers get the size from the style only.
      style={[!!width && { width }, !!height && { height }]}
    />
  );
