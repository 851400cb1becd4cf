import { useSyncExternalStore } from 'react';
import { formatTime } from './formatTime';

const unixSeconds = (time: number) => Math.floor(time / 1000);

function subscribe(tick: () => void) {
  const timer = setInterval(tick, 500);
  return () => clearInterval(timer);
}

/** The current second; who reads it is drawn again when it changes. */
const useUnixSeconds = () => useSyncExternalStore(subscribe, () => unixSeconds(Date.now()));

/** The current local time as text, for example in the format `YYYY-MM-DD HH:mm:ss`. */
export const useTimeNow = (format: string) => formatTime(useUnixSeconds() * 1000, format);

/** The seconds left of `length` ms since `startTime`. The last second, 0, still counts: only after it the time is up. */
export function useCountdown({ startTime, length }: { startTime: number; length: number }) {
  const left = length / 1000 - (useUnixSeconds() - unixSeconds(startTime));
  return { countdown: Math.max(0, left), isExpired: left < 0 };
}
