import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing, Platform } from 'react-native';
import { isMotionReduced } from '../time/reducedMotion';

const ENTER = { toValue: 1, duration: 225, easing: Easing.bezier(0, 0, 0.2, 1) };
const LEAVE = { toValue: 0, duration: 195, easing: Easing.bezier(0.4, 0, 1, 1) };

const useNativeDriver = Platform.OS !== 'web';

export const slide = (position: Animated.Value, isShown: boolean) =>
  Animated.timing(position, {
    ...(isShown ? ENTER : LEAVE),
    ...(isMotionReduced() && { duration: 0 }),
    useNativeDriver,
  });

/** Moves between 0 (hidden) and 1 (shown), always from where it stands; `onHidden` runs when it is back at 0. */
export function useSlide(isShown: boolean, onHidden: () => void) {
  const [position] = useState(() => new Animated.Value(0));
  const finish = useEffectEvent(onHidden);
  useEffect(() => {
    slide(position, isShown).start(({ finished }) => {
      if (finished && !isShown) finish();
    });
  }, [isShown, position]);
  return position;
}
