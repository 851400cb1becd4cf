import { useState } from 'react';
import { Platform, StyleSheet, Text, Vibration, View } from 'react-native';
import { Alert } from '../../feedback/Alert';
import { useAnnounced } from '../../feedback/announce';
import { HeaderIcon } from '../../headers/HeaderButtons';
import { SvgIcon } from '../../icons/SvgIcon';
import { useTranslate } from '../../setup';
import { palette } from '../../theme/palette';
import { QoxNumericKeyboard } from './QoxNumericKeyboard';
import { QoxPinInput } from './QoxPinInput';
import { instruction, checkEntry, type PinState, type Step } from './steps';

const LENGTH = 4;

export type MPinBoxProps = {
  /** Where it starts; from there it goes its own way. */
  step?: Step;
  savedPasscode?: string;
  updatePref?: (fields: { passcode: string; biometricsOn?: boolean }) => void;
  /** How many wrong PINs were entered before, when the caller keeps count, and each new count. */
  wrongEntries?: number;
  onWrongEntry?: (wrongEntries: number) => void;
  /** The PIN is set, removed or right, or the session has ended. */
  onComplete: () => void;
  /** Ends the session on this device, whatever the server says to it. */
  signOut?: () => void;
  scanBiometrics?: boolean;
  scanBiometricsFailed?: boolean;
  /** Adds a title and a button to sign out, in place of a header. */
  showFakeNavBar?: boolean;
};

/** Sets, checks or removes the PIN that opens the app. */
export function MPinBox({
  step = 'create',
  savedPasscode,
  updatePref,
  wrongEntries = 0,
  onWrongEntry,
  onComplete,
  signOut,
  scanBiometrics,
  scanBiometricsFailed,
  showFakeNavBar,
}: MPinBoxProps) {
  const translate = useTranslate();
  const [state, setState] = useState<PinState>({ step, first: '', wrongEntries });
  const [entry, setEntry] = useState('');

  const message = translate(...instruction(state, scanBiometrics));
  useAnnounced(message);

  function endSession() {
    if (!signOut) return;
    signOut();
    onComplete();
  }

  function press(key: string) {
    if (key === 'clear') setEntry('');
    else if (key === 'delete') setEntry((current) => current.slice(0, -1));
    else setEntry((current) => (current + key).slice(0, LENGTH));
  }

  function handleComplete() {
    const [outcome, next] = checkEntry(state, entry, savedPasscode);
    setState(next);
    switch (outcome) {
      case 'created':
        updatePref?.({ passcode: entry });
        return onComplete();
      case 'accepted':
        if (state.step === 'remove') updatePref?.({ passcode: '', biometricsOn: false });
        return onComplete();
      case 'lockedOut':
        Alert.alert('', translate('passcode:unlock_pin_error'));
        return endSession();
      case 'wrong':
        onWrongEntry?.(next.wrongEntries);
        break;
      case 'differs':
        Alert.alert('', translate('passcode:pin_confirmation_error'));
    }
    if (outcome !== 'again') Vibration.vibrate();
    setEntry('');
  }

  const confirmSignOut = () =>
    Alert.confirm(translate('common:signOut_confirmation'), '', {
      negative: { text: translate('common:cancel') },
      positive: {
        text: translate('common:signOut'),
        style: 'destructive',
        onPress: endSession,
      },
    });

  return (
    <View style={styles.box}>
      {showFakeNavBar && (
        <View style={styles.bar}>
          <Text role="heading" style={styles.title}>
            {translate(
              `passcode:${state.step === 'unlock' ? 'lockscreen_title' : 'passcode_setup'}`,
            )}
          </Text>
          {/* The title is as wide as the bar: on phones what comes last takes the touch. */}
          <HeaderIcon
            name="icon-evil-close"
            aria-label={translate('common:signOut')}
            onPress={confirmSignOut}
            buttonStyle={styles.barButton}
          />
        </View>
      )}
      <View style={styles.body}>
        <SvgIcon name={scanBiometrics ? 'icon-unlock-touchid' : 'icon-unlock-pin'} />
        <View style={styles.dots}>
          <QoxPinInput
            value={entry}
            length={LENGTH}
            filledColor="#d8d8d8"
            secureTextEntry
            onFulfill={handleComplete}
          />
        </View>
        <Text aria-live="polite" numberOfLines={10} style={styles.text}>
          {message}
        </Text>
        {scanBiometricsFailed && (
          <Text style={[styles.text, styles.warning]}>{translate('passcode:retry_warning')}</Text>
        )}
      </View>
      <View style={styles.keyboard}>
        <QoxNumericKeyboard
          inputType="clear"
          textColor={palette.highlightedTextColor}
          onTextInput={press}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flex: 1 },
  bar: {
    height: Platform.OS === 'ios' ? 44 : 56,
    justifyContent: 'center',
    backgroundColor: palette.primaryColor,
  },
  barButton: { position: 'absolute' },
  // With letters as large as in the headers of other screens.
  title: {
    color: 'white',
    textAlign: 'center',
    ...Platform.select({
      ios: { fontSize: 17, fontWeight: '600' },
      default: { fontSize: 20, fontWeight: '500' },
    }),
  },
  body: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 36 },
  dots: { width: 120, marginTop: 20 },
  text: {
    marginTop: 17,
    fontSize: 18,
    textAlign: 'center',
    color: palette.highlightedTextColor,
  },
  warning: { marginHorizontal: 10, color: palette.warningTextColor },
  keyboard: { height: 280 },
});
