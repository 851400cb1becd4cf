import { Animated, StyleSheet, View, type DimensionValue, type ViewStyle } from 'react-native';
import { useShimmer } from './useShimmer';

type ContentLoaderProps = {
  height: number;
  width?: DimensionValue;
  /** Where each shape stands and how large it is. */
  shapes: ViewStyle[];
};

const styles = StyleSheet.create({
  area: { overflow: 'hidden' },
  shape: { position: 'absolute', borderRadius: 3, backgroundColor: '#e6e6e6' },
});

/** Grey shapes in the places where content will come. */
export const ContentLoader = ({ height, width = '100%', shapes }: ContentLoaderProps) => (
  <Animated.View aria-hidden style={[styles.area, { width, height }, useShimmer()]}>
    {shapes.map((shape, index) => (
      <View key={index} style={[styles.shape, shape]} />
    ))}
  </Animated.View>
);
