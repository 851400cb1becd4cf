import { Dimensions } from 'react-native';

/** What holds for nearly every browser, so that the first picture doesn't wait for the measurement. */
export const windowMetrics = {
  frame: { x: 0, y: 0, ...Dimensions.get('window') },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};
