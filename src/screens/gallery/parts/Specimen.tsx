import { Text, useResponsive } from 'kestrova-native-ui';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** One control with its name, as wide as a phone's screen lets it be. */
export function Specimen({ caption, children }: { caption: string; children: ReactNode }) {
  const { isDesktop } = useResponsive();
  return (
    <View style={[styles.specimen, isDesktop ? styles.half : styles.whole]}>
      <Text size="tiny" tone="quiet" style={styles.caption}>
        {caption}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  specimen: { padding: 16, borderRadius: 4, backgroundColor: 'white' },
  whole: { width: '100%' },
  half: { width: 365 },
  caption: { marginBottom: 12 },
});
