import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';

const SIDE = 80;

export type Point = { x: number; y: number };

/** Shows where the camera focuses, and fades. */
export function FocusSquare({ at }: { at: Point }) {
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const to = (toValue: number, duration: number) =>
      Animated.timing(opacity, { toValue, duration, useNativeDriver: true });
    opacity.setValue(0);
    const fade = Animated.sequence([to(1, 100), Animated.delay(500), to(0.3, 500)]);
    fade.start();
    return () => fade.stop();
  }, [at, opacity]);
  const place = { left: at.x - SIDE / 2, top: at.y - SIDE / 2 };
  return <Animated.View style={[styles.square, place, { opacity }]} />;
}

const styles = StyleSheet.create({
  square: {
    position: 'absolute',
    width: SIDE,
    height: SIDE,
    borderWidth: 1,
    borderColor: 'white',
    pointerEvents: 'none',
  },
});
