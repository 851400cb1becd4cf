import { useIsFocused } from '@react-navigation/native';
import { showSnackBar } from 'kestrova-native-ui';
import { useEffect, useEffectEvent, useRef } from 'react';
import { errorsToMessage } from '@/api/client/errors';

/** Shows each error once. A screen that lies below another one waits until it is in front again. */
export function useErrorMessage(error: unknown, onError?: () => void) {
  const isFocused = useIsFocused();
  const shown = useRef<unknown>(undefined);
  const report = useEffectEvent(() => {
    onError?.();
    showSnackBar(errorsToMessage(error), { status: 'error' });
  });
  useEffect(() => {
    if (!isFocused || error === shown.current) return;
    shown.current = error;
    if (error) report();
  }, [error, isFocused]);
}
