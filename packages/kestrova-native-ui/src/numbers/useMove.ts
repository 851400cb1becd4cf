import { useEffectEvent, useLayoutEffect, useRef } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { isMotionReduced } from '../time/reducedMotion';
import { currencyText } from './QoxCurrencyText';

export type AnimatedNumberProps = {
  value: string | number;
  precision?: number;
  /** Seconds that the number takes to reach a new value. */
  duration?: number;
  /** The part of the way covered by each part of the time, like the curves of `Easing`. */
  easingFn?: (time: number) => number;
  style?: StyleProp<TextStyle>;
};

const easeIn = (time: number) => time * time;

/** Paints the numbers between the one shown and a new value, one a frame, and at the end the value itself. */
export function useMove(
  { value, precision, duration = 0.2, easingFn = easeIn }: AnimatedNumberProps,
  paint: (text: string) => void,
) {
  const shown = useRef(value);
  const ease = useEffectEvent(easingFn);
  const show = useEffectEvent((number: string | number) => {
    shown.current = number;
    paint(currencyText(number, { precision }));
  });

  useLayoutEffect(() => {
    const from = Number(shown.current);
    const way = Number(value) - from;
    if (!way || !duration || isMotionReduced()) {
      show(value);
      return;
    }
    show(from);
    let start: number | undefined;
    let request = requestAnimationFrame(function move(now) {
      start ??= now;
      const time = (now - start) / (duration * 1000);
      show(time < 1 ? from + way * ease(time) : value);
      if (time < 1) request = requestAnimationFrame(move);
    });
    return () => cancelAnimationFrame(request);
  }, [value, precision, duration]);
}
