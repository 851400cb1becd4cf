import { StyleSheet, type ViewStyle } from 'react-native';

// The browser turns it by itself, also while scripts keep the page busy.
const spin = StyleSheet.create({
  view: {
    animationDuration: '1.1s',
    animationIterationCount: 'infinite',
    animationKeyframes: {
      '0%': { transform: 'rotate(0deg)' },
      '100%': { transform: 'rotate(360deg)' },
    },
    animationTimingFunction: 'linear',
  } as ViewStyle,
});

export const useSpin = () => spin.view;
