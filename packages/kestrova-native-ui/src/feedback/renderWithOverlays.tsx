import { render } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Overlays } from './Overlays';

const PHONE = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

export const withOverlays = (children?: ReactNode) => (
  <SafeAreaProvider initialMetrics={PHONE}>
    <Overlays>{children}</Overlays>
  </SafeAreaProvider>
);

/** For tests of what opens a sheet, a dialog or the snack bar. */
export const renderWithOverlays = (children?: ReactNode) => render(withOverlays(children));
