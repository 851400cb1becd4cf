import { hideSnackBar, LoadingSpinner, showSnackBar } from 'kestrova-native-ui';
import { useRef, useState } from 'react';
import { errorsToMessage } from '@/api/client/errors';
import type { Outcome } from '@/api/operations/mutation';
import { getIsAuth, watchSession } from '@/api/records/session';

/** Waits for a mutation behind the spinner. What went wrong is told; its data come only when it is done. */
export async function blocking<Data>(request: Promise<Outcome<Data>>): Promise<Data | undefined> {
  // What was told of the last try is over.
  hideSnackBar();
  LoadingSpinner.show();
  const hasLeft = watchSession();
  // Whoever has signed in since may be waiting for something else.
  const { data, error } = await request.finally(() => hasLeft() || LoadingSpinner.hide());
  // They have asked for nothing, either. Whose token has run out reads why.
  if (hasLeft() && getIsAuth()) return undefined;
  if (error) showSnackBar(errorsToMessage(error), { status: 'error' });
  return data;
}

/** An action that a second press can't start while it still runs. */
export function useSubmit<Arguments extends unknown[]>(
  action: (...given: Arguments) => Promise<unknown>,
) {
  const isRunning = useRef(false);
  const [isSubmitting, setIsSubmitting] = useState(false);
  async function submit(...given: Arguments) {
    if (isRunning.current) return;
    isRunning.current = true;
    setIsSubmitting(true);
    await action(...given).finally(() => {
      isRunning.current = false;
      setIsSubmitting(false);
    });
  }
  return { submit, isSubmitting };
}
