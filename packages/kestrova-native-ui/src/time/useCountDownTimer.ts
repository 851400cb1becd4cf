import { useEffect, useState } from 'react';

type Timer = { timeLeft: number; endsAt?: number };

const running = (timeLeft: number): Timer => ({ timeLeft, endsAt: Date.now() + timeLeft * 1000 });

/** A countdown of whole seconds that can be paused. It goes by the clock, so time in the background counts. */
export function useCountDownTimer(seconds: number, autoStart: boolean) {
  const [full] = useState(() => Math.max(0, seconds));
  const [{ timeLeft, endsAt }, setTimer] = useState<Timer>(() =>
    autoStart ? running(full) : { timeLeft: full },
  );
  const isExpired = timeLeft === 0;

  useEffect(() => {
    if (endsAt === undefined || isExpired) return;
    const tick = () =>
      setTimer({ timeLeft: Math.max(0, Math.round((endsAt - Date.now()) / 1000)), endsAt });
    const timer = setInterval(tick, 1000);
    return () => clearInterval(timer);
  }, [endsAt, isExpired]);

  return {
    timeLeft,
    isExpired,
    play: () => setTimer((timer) => (timer.endsAt ? timer : running(timer.timeLeft))),
    pause: () => setTimer((timer) => ({ timeLeft: timer.timeLeft })),
    reset: () => setTimer((timer) => (timer.endsAt ? running(full) : { timeLeft: full })),
  };
}
