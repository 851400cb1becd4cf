import { useEffect } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';

/** Browsers read what comes on screen by itself where it is an `alert` or `aria-live`; phones aren't told that of a text. */
export function announce(text: string) {
  if (Platform.OS !== 'web') {
    AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
  }
}

/** Announces a text that stands on screen, when it comes and whenever it changes. */
export function useAnnounced(text?: string) {
  useEffect(() => {
    if (text) announce(text);
  }, [text]);
}
