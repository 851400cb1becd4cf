import { useIsFocused } from '@react-navigation/native';
import { THREE_SECOND, useImmediateIntervalForeground } from 'kestrova-native-ui';
import { useOnReturn } from '@/widgets/page/useOnReturn';

/** Does something at once, and again every few seconds, as long as the user sees the screen. */
export function useWhileInView(action: () => unknown) {
  const isFocused = useIsFocused();
  useImmediateIntervalForeground(() => {
    if (isFocused) void action();
  }, THREE_SECOND);
  useOnReturn(() => void action());
}
