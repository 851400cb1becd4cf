import { useIsFocused } from '@react-navigation/native';
import { showSnackBar } from 'kestrova-native-ui';
import { useEffect, useEffectEvent, useRef } from 'react';
import { errorsToMessage } from '@/api/client/errors';

/** Tells an error once, also when its screen comes back to the front. One that lies below another keeps quiet. */
export function useErrorMessage(error: unknown, onError?: () => void) {
  const isFocused = useIsFocused();
  const told = useRef<unknown>(undefined);
  const report = useEffectEvent(() => {
    onError?.();
    showSnackBar(errorsToMessage(error), { status: 'error' });
  });
  useEffect(() => {
    if (!isFocused || error === told.current) return;
    told.current = error;
    if (error) report();
  }, [error, isFocused]);
}
