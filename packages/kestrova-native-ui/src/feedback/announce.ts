import { useEffect } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';

/** For phones: browsers announce a text with `alert` or `aria-live` by themselves. */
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
