import { useState } from 'react';
import type { SliderProps } from './Slider';

/** The browser's own, which the keyboard moves, too. */
export function Slider({ label, value, max, onSlide, onRelease }: SliderProps) {
  const [held, setHeld] = useState<number>();
  function release() {
    if (held !== undefined) onRelease(held);
    setHeld(undefined);
  }
  return (
    <input
      type="range"
      aria-label={label}
      max={max}
      step="any"
      value={held ?? value}
      onChange={({ target }) => {
        onSlide();
        setHeld(target.valueAsNumber);
      }}
      onPointerUp={release}
      onKeyUp={release}
      style={{ width: '100%', margin: 0, accentColor: 'white' }}
    />
  );
}
