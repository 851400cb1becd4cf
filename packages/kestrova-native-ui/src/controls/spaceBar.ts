import { Platform, type KeyDownEvent } from 'react-native';

/** For checkboxes and choices on the web, which the space bar presses as it does buttons. */
export const pressedBySpaceBar = (onPress?: () => void) =>
  Platform.OS === 'web' && {
    onKeyDown(event: KeyDownEvent) {
      if (event.nativeEvent.key !== ' ') return;
      event.preventDefault();
      onPress?.();
    },
  };
