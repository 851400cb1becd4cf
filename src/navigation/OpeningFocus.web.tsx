import { useIsFocused } from '@react-navigation/native';
import { useLayoutEffect, useRef } from 'react';
import { View, type HostInstance } from 'react-native';

/** Whoever moves through tabs stays there, and an open dialog keeps what it has. */
const KEEPS_FOCUS = '[role=tab], [aria-modal=true]';

/**
 * Stands at a screen's beginning. The keyboard goes on from here, and a screen reader says the title, when the screen
 * opens; on coming back it is where it was.
 */
export function OpeningFocus() {
  const isFocused = useIsFocused();
  const beginning = useRef<HostInstance>(null);
  const left = useRef<Element>(null);

  useLayoutEffect(() => {
    const start = beginning.current as unknown as HTMLElement | null;
    const screen = start?.parentElement;
    if (!isFocused || !screen) return;
    // A field that takes the focus by itself has done so by then, and the page has its title.
    const frame = requestAnimationFrame(() => {
      const active = document.activeElement;
      if (screen.contains(active) || active?.closest(KEEPS_FOCUS)) return;
      start.setAttribute('aria-label', document.title);
      const place = left.current?.isConnected ? (left.current as HTMLElement) : start;
      place.focus({ preventScroll: true });
    });
    return () => {
      cancelAnimationFrame(frame);
      const active = document.activeElement;
      left.current = active && screen.contains(active) ? active : left.current;
    };
  }, [isFocused]);

  return (
    <View ref={beginning} tabIndex={-1} role="group" style={{ height: 0, outlineWidth: 0 }} />
  );
}
