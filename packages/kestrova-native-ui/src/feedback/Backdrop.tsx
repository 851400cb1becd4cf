import { useEffect, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';

/** Systems take two presses within this time for one double click. */
const DOUBLE_CLICK_MS = 500;

/**
 * What is left of the screen around a sheet or a dialog, and can be pressed to close it. Not at once: the second press
 * of a double click is meant for the button that has opened it.
 */
export function Backdrop({ onClose }: { onClose?: () => void }) {
  const [isMeant, setIsMeant] = useState(false);
  useEffect(() => {
    const timer = setTimeout(setIsMeant, DOUBLE_CLICK_MS, true);
    return () => clearTimeout(timer);
  }, []);
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      style={StyleSheet.absoluteFill}
      onPress={isMeant ? onClose : undefined}
    />
  );
}
