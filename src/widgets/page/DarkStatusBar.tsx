import { useIsFocused } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { IsCovered } from 'kestrova-native-ui';
import { use } from 'react';

/** Makes a phone's clock dark while the page that holds this is in sight. Above all other pages it is white. */
export function DarkStatusBar() {
  const isFocused = useIsFocused();
  return isFocused && !use(IsCovered) && <StatusBar style="dark" />;
}
