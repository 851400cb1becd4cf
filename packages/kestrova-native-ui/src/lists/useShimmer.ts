import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { isMotionReduced } from '../time/reducedMotion';

const STEP = { duration: 700, useNativeDriver: true };

/** A style that lets its view fade a little and come back, again and again. */
export function useShimmer() {
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    if (isMotionReduced()) return;
    const shimmer = Animated.loop(
      Animated.sequence([
        Animated.timing(opacity, { ...STEP, toValue: 0.45 }),
        Animated.timing(opacity, { ...STEP, toValue: 1 }),
      ]),
    );
    shimmer.start();
    return () => shimmer.stop();
  }, [opacity]);
  return { opacity };
}
