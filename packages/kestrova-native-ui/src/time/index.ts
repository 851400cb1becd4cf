export { useCountdown, useTimeNow } from './clock';
export * from './constants';
export { formatCountdown, formatTime } from './formatTime';
export { isMotionReduced } from './reducedMotion';
export { useAppState, useImmediateIntervalForeground } from './useAppState';
export { useCountDownTimer } from './useCountDownTimer';
export { useHover } from './useHover';
export { useInfiniteData, type PageInput } from './useInfiniteData';
