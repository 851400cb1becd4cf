import { useIsFocused } from '@react-navigation/native';
import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, View, type HostInstance } from 'react-native';

/** Whoever moves through tabs stays there, an open dialog keeps what it has, and a search begins in the header. */
const KEEPS_FOCUS = '[role=tab], [role=searchbox], [aria-modal=true]';

/**
 * Stands at the beginning of a screen, or of a part that changes as a whole. The keyboard goes on from here, and a screen
 * reader says the title, when it opens; on coming back it is where it was.
 */
export function OpeningFocus({ title }: { title: string }) {
  const isFocused = useIsFocused();
  const beginning = useRef<HostInstance>(null);
  const left = useRef<Element>(null);

  useLayoutEffect(() => {
    const start = beginning.current as unknown as HTMLElement | null;
    const screen = start?.parentElement;
    if (!isFocused || !screen) return;
    // A field that takes the focus by itself has done so by then.
    const frame = requestAnimationFrame(() => {
      const active = document.activeElement;
      if (screen.contains(active) || active?.closest(KEEPS_FOCUS)) return;
      const place = left.current?.isConnected ? (left.current as HTMLElement) : start;
      place.focus({ preventScroll: true });
    });
    return () => {
      cancelAnimationFrame(frame);
      const active = document.activeElement;
      left.current = active && screen.contains(active) ? active : left.current;
    };
  }, [isFocused]);

  // What the title depends on may come later. Whoever is still here hears it then.
  useLayoutEffect(() => {
    const start = beginning.current as unknown as HTMLElement | null;
    if (document.activeElement !== start) return;
    start?.blur();
    start?.focus({ preventScroll: true });
  }, [title]);

  return (
    <View ref={beginning} tabIndex={-1} role="group" aria-label={title} style={styles.beginning} />
  );
}

// The sign of the focus would be a white line across the screen.
const styles = StyleSheet.create({ beginning: { height: 0, outlineWidth: 0, boxShadow: 'none' } });
