export { useCountdown, useTimeNow } from './clock';
export {
  EMAIL_INTERVAL,
  PENDING_ORDER_INTERVAL,
  PENDING_ORDER_INTERVAL_MINUTES,
  SMS_INTERVAL,
  TEN_SECONDS,
  THIRTY_MINUTES,
  THREE_SECOND,
} from './constants';
export { formatCountdown, formatTime } from './formatTime';
export { isMotionReduced } from './reducedMotion';
export { useAppState, useImmediateIntervalForeground } from './useAppState';
export { useCountDownTimer } from './useCountDownTimer';
export { useHover } from './useHover';
export { useInfiniteData, type PageInput } from './useInfiniteData';
