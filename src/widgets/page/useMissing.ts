import { showSnackBar } from 'kestrova-native-ui';
import { useEffect, useEffectEvent } from 'react';
import { errorsToMessage, isMissing } from '@/api/client/errors';

/** Says so, and leads away, when there is nothing by the id that an address or a notification names. */
export function useMissing(error: unknown, leave: () => void) {
  const leaveNow = useEffectEvent(leave);
  useEffect(() => {
    if (!isMissing(error)) return;
    showSnackBar(errorsToMessage(error), { status: 'error' });
    leaveNow();
  }, [error]);
}
