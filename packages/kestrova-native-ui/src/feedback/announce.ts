import { useEffect } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';

/** iPhones don't read what changes on screen by itself; Android and browsers do where it is `aria-live`. */
export function announce(text: string) {
  if (Platform.OS === 'ios') {
    AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
  }
}

/** Announces a text that stands on screen, when it comes and whenever it changes. */
export function useAnnounced(text?: string) {
  useEffect(() => {
    if (text) announce(text);
  }, [text]);
}
