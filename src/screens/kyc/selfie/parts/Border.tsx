import { StyleSheet, View } from 'react-native';

const CORNERS = {
  'top-left': { top: 0, left: 0 },
  'top-right': { top: 0, right: 0, transform: [{ rotate: '90deg' }] },
  'bottom-left': { bottom: 0, left: 0, transform: [{ rotate: '-90deg' }] },
  'bottom-right': { bottom: 0, right: 0, transform: [{ rotate: '180deg' }] },
} as const;

/** Marks the part of the camera's picture that counts. */
export const Border = () => (
  <View style={styles.frame}>
    {Object.entries(CORNERS).map(([name, place]) => (
      <View key={name} style={[styles.corner, place]} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  frame: {
    position: 'absolute',
    top: 15,
    left: 15,
    right: 15,
    bottom: 115,
    zIndex: 1,
    pointerEvents: 'none',
  },
  corner: {
    position: 'absolute',
    width: 15,
    height: 15,
    borderTopWidth: 1,
    borderLeftWidth: 1,
    borderColor: 'white',
  },
});
