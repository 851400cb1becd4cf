import { declineQuestions } from 'kestrova-native-ui';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppState, Keyboard } from 'react-native';
import { getRecord, updateRecord, useRecord } from '@/api/records/records';
import { captureError } from '@/services/errorReports';
import { scanBiometrics, supportsBiometrics } from './biometrics';

/** How long the app may be left without being locked, in milliseconds. */
const SHORT = 3000;

/** Locked it waits for the PIN: before, while and after the device has tried to recognise its user. */
type State = 'open' | 'locked' | 'scanning' | 'refused';

const getPasscode = () => getRecord('preference').passcode;

const forgetWrongPins = () => updateRecord('preference', { wrongPins: 0 });

/** Decides when the app is locked and what opens it. Without a passcode it is always open. */
export function useLock() {
  const { passcode } = useRecord('preference');
  const [state, setState] = useState<State>(passcode ? 'locked' : 'open');
  const [isAway, setIsAway] = useState(false);
  const isChecking = useRef(false);

  // A new passcode locks nothing before the app is left.
  if (!passcode && state !== 'open') setState('open');

  /** What was opened meanwhile stays open. */
  const move = (next: State) => setState((current) => (current === 'open' ? current : next));

  async function checkBiometrics() {
    const supportBiometrics = await supportsBiometrics();
    updateRecord('preference', { supportBiometrics });
    if (!getPasscode() || !supportBiometrics || !getRecord('preference').biometricsOn) return false;
    move('scanning');
    return scanBiometrics();
  }

  const check = useEffectEvent(async () => {
    // The system's prompt can take the app to the background itself.
    if (isChecking.current) return;
    isChecking.current = true;
    const isRecognised = await checkBiometrics().catch((error: unknown) => {
      captureError(error, 'Lock handler error');
      return false;
    });
    if (isRecognised) forgetWrongPins();
    move(isRecognised ? 'open' : 'refused');
    isChecking.current = false;
  });

  useEffect(() => {
    void check();
    let leftAt: number | undefined;
    const subscription = AppState.addEventListener('change', (next) => {
      setIsAway(next !== 'active');
      if (next === 'background') leftAt ??= Date.now();
      if (next !== 'active' || leftAt === undefined) return;
      const away = Date.now() - leftAt;
      leftAt = undefined;
      // A clock that was set back meanwhile proves nothing.
      if (away >= 0 && away <= SHORT) return;
      if (getPasscode()) {
        Keyboard.dismiss();
        // The platform's own boxes stand above the cover, and their buttons would still do something.
        declineQuestions();
        setState('locked');
      }
      void check();
    });
    return () => subscription.remove();
  }, []);

  return {
    isLocked: passcode !== '' && state !== 'open',
    /** Hides the app as soon as it is left: what shows first when it comes back was drawn then. */
    isCovered: passcode !== '' && (isAway || state !== 'open'),
    state,
    unlock: () => {
      forgetWrongPins();
      setState('open');
    },
  };
}
