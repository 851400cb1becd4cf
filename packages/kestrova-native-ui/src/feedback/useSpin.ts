import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

const TURN = {
  toValue: 1,
  duration: 1100,
  easing: (passed: number) => passed,
  useNativeDriver: true,
};

/** A style that turns its view round and round. */
export function useSpin() {
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const spinning = Animated.loop(Animated.timing(turn, TURN));
    spinning.start();
    return () => spinning.stop();
  }, [turn]);
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return { transform: [{ rotate }] };
}
