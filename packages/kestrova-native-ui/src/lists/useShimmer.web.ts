import { StyleSheet, type ViewStyle } from 'react-native';
import { isMotionReduced } from '../time/reducedMotion';

const styles = StyleSheet.create({
  shimmer: {
    animationDuration: '1.4s',
    animationIterationCount: 'infinite',
    animationKeyframes: { '50%': { opacity: 0.45 } },
    animationTimingFunction: 'ease-in-out',
  } as ViewStyle,
});

export const useShimmer = () => (isMotionReduced() ? undefined : styles.shimmer);
