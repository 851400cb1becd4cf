import { useTheme } from 'kestrova-native-ui';
import type { ReactNode } from 'react';
import { View } from 'react-native';

/** The coloured bar of a phone's header, under what is made for it. */
export const OnBar = ({ children }: { children: ReactNode }) => (
  <View
    style={{
      minHeight: 48,
      justifyContent: 'center',
      backgroundColor: useTheme().palette.navigationBarColor,
    }}
  >
    {children}
  </View>
);
