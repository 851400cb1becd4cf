import { useEffect } from 'react';
import { BackHandler, StyleSheet, View, type ViewProps } from 'react-native';

/** Lies over the app on a phone and keeps every touch and the back key from what is beneath. */
export function Cover({ style, ...props }: ViewProps) {
  useEffect(() => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => true);
    return () => subscription.remove();
  }, []);
  return <View {...props} style={[StyleSheet.absoluteFill, style]} />;
}
