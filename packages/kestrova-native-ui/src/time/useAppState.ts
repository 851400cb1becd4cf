import { useEffect, useEffectEvent, useState } from 'react';
import { AppState } from 'react-native';

type AppStateActions = {
  onForeground?: () => unknown;
  onBackground?: () => unknown;
  /** Leaves out the foreground in which the caller starts. */
  skipFirstForeground?: boolean;
};

/** Runs an action whenever the app comes to the foreground, the first time at once, or leaves it. */
export function useAppState({
  onForeground,
  onBackground,
  skipFirstForeground = false,
}: AppStateActions) {
  const enter = useEffectEvent(() => void onForeground?.());
  const leave = useEffectEvent(() => void onBackground?.());
  const isSkipping = useEffectEvent(() => skipFirstForeground);

  useEffect(() => {
    let isActive = false;
    let skipNext = isSkipping();
    function follow(state?: string | null) {
      const wasActive = isActive;
      isActive = state === 'active';
      if (isActive === wasActive) return;
      if (!isActive) leave();
      else if (!skipNext) enter();
      skipNext = false;
    }
    follow(AppState.currentState);
    const subscription = AppState.addEventListener('change', follow);
    return () => subscription.remove();
  }, []);
}

/** Runs the callback at every return to the foreground, the first time at once, and from then on at every interval. */
export function useImmediateIntervalForeground(callback: () => unknown, interval: number) {
  const [isActive, setIsActive] = useState(false);
  const run = useEffectEvent(() => void callback());

  useAppState({
    onForeground() {
      setIsActive(true);
      callback();
    },
    onBackground: () => setIsActive(false),
  });

  useEffect(() => {
    if (!isActive) return;
    const timer = setInterval(() => run(), interval);
    return () => clearInterval(timer);
  }, [isActive, interval]);
}
