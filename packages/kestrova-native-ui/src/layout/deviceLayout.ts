import { Dimensions, Platform } from 'react-native';
import { MAX_WIDTH } from './width';

const { width, height } = Dimensions.get('window');

/**
 * The window as it was when the app started. What is decided once a run (which navigators exist, whether headers
 * show) goes by it; what follows a resized window goes by `useResponsive`.
 */
export const DEVICE_LAYOUT = {
  window: { width, height },
  isMobile: width <= MAX_WIDTH,
  isTabletApp: Platform.OS !== 'web' && width > MAX_WIDTH,
};
