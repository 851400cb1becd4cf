import type { ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { dialogs, MDialog } from './Dialog';
import { isLoading, SharedLoadingSpinner } from './LoadingSpinner';
import { sheets } from './Sheet';
import { SheetHost } from './SheetHost';
import { MSnackBar } from './SnackBar';

/** The screens, and above them what any code can bring up, the uppermost last. Stands once in the app. */
export function Overlays({ children }: { children?: ReactNode }) {
  const isCovering = [isLoading.useShown(), dialogs.useShown().length > 0].some(Boolean);
  const hasSheet = sheets.useShown().some(({ isOpen }) => isOpen);
  // Screen readers of browsers respect `aria-modal`, those of phones never hear of it.
  const isHidden = Platform.OS !== 'web' && (isCovering || hasSheet);
  return (
    <>
      <View collapsable={false} aria-hidden={isHidden} style={styles.screens}>
        {children}
      </View>
      <SheetHost isCovered={isCovering} />
      <MSnackBar />
      <SharedLoadingSpinner />
      <MDialog />
    </>
  );
}

const styles = StyleSheet.create({ screens: { flex: 1 } });
