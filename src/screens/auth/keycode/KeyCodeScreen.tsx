import { MPinBox } from 'kestrova-native-ui';
import { endSession } from '@/api/operations/signOut';
import { updateRecord, useRecord } from '@/api/records/records';
import { NavigationService } from '@/services/navigation';
import type { ScreenProps } from '@/services/routes';
import { Screen } from '@/widgets/page/Screen';

/** Sets the PIN that opens the app, or removes it. */
export function KeyCodeScreen({ route }: ScreenProps<'KeyCodeModal'>) {
  const { passcode } = useRecord('preference');
  return (
    <Screen style={{ padding: 0 }}>
      <MPinBox
        step={route.params?.step}
        savedPasscode={passcode}
        updatePref={(fields) => updateRecord('preference', fields)}
        signOut={() => endSession('KeyCodeScreen')}
        onComplete={() => NavigationService.close('KeyCodeModal')}
      />
    </Screen>
  );
}
