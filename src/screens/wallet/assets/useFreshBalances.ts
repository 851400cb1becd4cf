import { useIsFocused } from '@react-navigation/native';
import { useAppState } from 'kestrova-native-ui';
import { useOnReturn } from '@/widgets/page/useOnReturn';

/** Asks for the balances anew whenever the screen is in front again: the prices beside them are those of the moment. */
export function useFreshBalances(refetch: () => unknown) {
  const isFocused = useIsFocused();
  useOnReturn(() => void refetch());
  useAppState({ skipFirstForeground: true, onForeground: () => isFocused && refetch() });
}
