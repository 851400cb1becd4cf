import { IsCovered, MPinBox, useTheme } from 'kestrova-native-ui';
import type { ReactNode } from 'react';
import { Platform, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { endSession } from '@/api/operations/signOut';
import { updateRecord, useRecord } from '@/api/records/records';
import { Cover } from '../Cover';
import { useLock } from './useLock';

/** Holds the app and covers it while it is locked or left. */
export function LockScreen({ children }: { children: ReactNode }) {
  const { passcode, biometricsOn, wrongPins } = useRecord('preference');
  const { isLocked, isCovered, state, unlock } = useLock();
  const { palette, styles: shared } = useTheme();
  const { top } = useSafeAreaInsets();

  return (
    <>
      {/* Screen readers reach, and press, what is beneath a cover unless it is hidden from them. */}
      <View collapsable={false} aria-hidden={isCovered} style={styles.app}>
        <IsCovered value={isCovered}>{children}</IsCovered>
      </View>
      {isCovered && (
        <Cover style={{ paddingTop: top, backgroundColor: palette.primaryColor }}>
          {isLocked && (
            <ScrollView style={shared.container} contentContainerStyle={styles.content}>
              <MPinBox
                step="unlock"
                savedPasscode={passcode}
                wrongEntries={wrongPins}
                onWrongEntry={(count) => updateRecord('preference', { wrongPins: count })}
                onComplete={unlock}
                signOut={() => endSession('LockScreen')}
                scanBiometrics={Platform.OS === 'android' && state === 'scanning'}
                scanBiometricsFailed={biometricsOn && state === 'refused'}
                showFakeNavBar
              />
            </ScrollView>
          )}
        </Cover>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  app: { flex: 1 },
  content: { flexGrow: 1, paddingBottom: 50 },
});
