import { Alert } from 'kestrova-native-ui';
import { useEffect, useEffectEvent } from 'react';
import { translate } from '@/services/i18n';
import { GUARDS, type GuardName } from './guards';

const passes = async (name: GuardName) => GUARDS[name].passes();

/**
 * Asks all guards at once; the first in the list that fails leads on and says why. One that got no answer stands for
 * nothing, whatever the others say counts.
 */
export async function checkPrerequisites(names: readonly GuardName[]) {
  const answers = await Promise.allSettled(names.map(passes));
  const failed = names.find((_, index) => {
    const answer = answers[index];
    return answer?.status === 'fulfilled' && !answer.value;
  });
  if (!failed) return;
  const { action, message } = GUARDS[failed];
  action?.();
  Alert.alert('', translate(message));
}

/** What a screen demands of its user, checked once when it opens. It shows meanwhile. */
export function usePrerequisites(names: readonly GuardName[]) {
  const check = useEffectEvent(() => checkPrerequisites(names));
  useEffect(() => {
    void check();
  }, []);
}
