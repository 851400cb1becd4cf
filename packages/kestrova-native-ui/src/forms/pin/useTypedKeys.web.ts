import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import type * as native from './useTypedKeys';

/** What is typed there isn't meant for a keypad beside or beneath it. */
const TAKES_KEYS = 'input, textarea, [aria-modal=true]';

/** Lets a real keyboard press the keys of a keypad while that is in sight. */
export const useTypedKeys: typeof native.useTypedKeys = (keys, onKey) => {
  const isInSight = useIsFocused();
  const press = useEffectEvent(({ key, target, ctrlKey, metaKey, altKey }: KeyboardEvent) => {
    const pressed = key === 'Backspace' ? 'delete' : key;
    const isMeant = !(target as Element).closest(TAKES_KEYS) && !ctrlKey && !metaKey && !altKey;
    if (isMeant && keys.includes(pressed)) onKey(pressed);
  });
  useEffect(() => {
    if (!isInSight) return;
    // In the capturing phase, because what can be pressed keeps its key events to itself.
    document.addEventListener('keydown', press, true);
    return () => document.removeEventListener('keydown', press, true);
  }, [isInSight]);
};
