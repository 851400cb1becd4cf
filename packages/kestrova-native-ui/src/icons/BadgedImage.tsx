import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { SvgIcon } from './SvgIcon';

const styles = StyleSheet.create({
  root: { alignSelf: 'center' },
  badge: { position: 'absolute', right: -10, bottom: -10 },
});

type BadgedImageProps = {
  imageSource: ImageSourcePropType;
  imageWidth?: number;
  imageHeight?: number;
  badgedIconName: string;
};

/** A picture with a small icon that hangs over its lower right corner. */
export const BadgedImage = ({
  imageSource,
  imageWidth,
  imageHeight,
  badgedIconName,
}: BadgedImageProps) => (
  <View style={styles.root}>
    <Image
      source={imageSource}
      resizeMode="contain"
      style={[!!imageWidth && { width: imageWidth }, !!imageHeight && { height: imageHeight }]}
    />
    <View style={styles.badge}>
      <SvgIcon name={badgedIconName} />
    </View>
  </View>
);
