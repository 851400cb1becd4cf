import { useIsFocused } from '@react-navigation/native';
import { showSnackBar } from 'kestrova-native-ui';
import { useEffect, useEffectEvent } from 'react';
import { errorsToMessage } from '@/api/client/errors';

/** Tells an error once. A screen that lies below another one keeps quiet. */
export function useErrorMessage(error: unknown, onError?: () => void) {
  const isFocused = useIsFocused();
  const report = useEffectEvent(() => {
    onError?.();
    showSnackBar(errorsToMessage(error), { status: 'error' });
  });
  useEffect(() => {
    if (error && isFocused) report();
  }, [error, isFocused]);
}
