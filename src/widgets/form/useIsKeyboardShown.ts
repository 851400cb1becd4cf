import { useEffect, useState } from 'react';
import { Keyboard, Platform } from 'react-native';

/** Only iOS tells before the keyboard moves. */
const [SHOWS, HIDES] =
  Platform.OS === 'ios'
    ? (['keyboardWillShow', 'keyboardWillHide'] as const)
    : (['keyboardDidShow', 'keyboardDidHide'] as const);

/** Whether the on-screen keyboard takes a part of the screen. */
export function useIsKeyboardShown() {
  const [isShown, setIsShown] = useState(false);
  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener(SHOWS, () => setIsShown(true)),
      Keyboard.addListener(HIDES, () => setIsShown(false)),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, []);
  return isShown;
}
