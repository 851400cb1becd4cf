import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

/** Does something whenever the user comes back to the screen from another one. */
export function useOnReturn(action: () => void) {
  const isFocused = useIsFocused();
  const wasLeft = useRef(false);
  const run = useEffectEvent(action);
  useEffect(() => {
    if (!isFocused) wasLeft.current = true;
    else if (wasLeft.current) run();
  }, [isFocused]);
}
