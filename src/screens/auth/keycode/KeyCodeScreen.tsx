import { MPinBox } from 'kestrova-native-ui';
import { endSession } from '@/api/operations/signOut';
import { updateRecord, useRecord } from '@/api/records/records';
import { NavigationService } from '@/services/navigation';
import type { ScreenProps } from '@/services/routes';
import { Screen } from '@/widgets/page/Screen';

/** Sets the PIN that opens the app, or removes it. */
export function KeyCodeScreen({ route }: ScreenProps<'KeyCodeModal'>) {
  const { passcode, wrongPins } = useRecord('preference');
  return (
    <Screen style={{ padding: 0 }}>
      <MPinBox
        step={route.params?.step}
        savedPasscode={passcode}
        updatePref={(fields) => updateRecord('preference', { ...fields, wrongPins: 0 })}
        // Counted together with those that were to open the app: coming back here gives no more guesses.
        wrongEntries={wrongPins}
        onWrongEntry={(count) => updateRecord('preference', { wrongPins: count })}
        signOut={() => endSession('KeyCodeScreen')}
        onComplete={() => NavigationService.close('KeyCodeModal')}
      />
    </Screen>
  );
}
