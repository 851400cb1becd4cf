import { useIsFocused, useNavigation } from '@react-navigation/native';
import { Alert } from 'kestrova-native-ui';
import { useEffect, useEffectEvent, useRef } from 'react';
import { translate } from '@/services/i18n';
import { GUARDS, type GuardName } from './guards';

const passes = async (name: GuardName) => GUARDS[name].passes();

/**
 * Asks all guards at once; the first in the list that fails leads on and says why. One that got no answer stands for
 * nothing, whatever the others say counts. Nobody is led away from where they have gone meanwhile.
 */
export async function checkPrerequisites(
  names: readonly GuardName[],
  isWanted: () => boolean = () => true,
) {
  const answers = await Promise.allSettled(names.map(passes));
  const failed = names.find((_, index) => {
    const answer = answers[index];
    return answer?.status === 'fulfilled' && !answer.value;
  });
  if (!failed || !isWanted()) return;
  const { action, message } = GUARDS[failed];
  action?.();
  Alert.alert('', translate(message));
}

/** What a screen demands of its user, checked once it is in front for the first time. It shows meanwhile. */
export function usePrerequisites(names: readonly GuardName[]) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const isChecked = useRef(false);
  const check = useEffectEvent(() => checkPrerequisites(names, () => navigation.isFocused()));
  useEffect(() => {
    if (!isFocused || isChecked.current) return;
    isChecked.current = true;
    void check();
  }, [isFocused]);
}
