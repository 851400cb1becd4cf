import { Text, useResponsive } from 'kestrova-native-ui';
import type { ReactNode } from 'react';
import { StyleSheet, View, type ColorValue, type LayoutChangeEvent } from 'react-native';

type SectionProps = {
  title?: string;
  ground?: ColorValue;
  onLayout?: (event: LayoutChangeEvent) => void;
  children: ReactNode;
};

/** One stretch of the page, on a ground of its own. */
export function Section({ title, ground = 'white', onLayout, children }: SectionProps) {
  const { isDesktop } = useResponsive();
  return (
    <View
      onLayout={onLayout}
      style={[styles.ground, isDesktop && styles.wide, { backgroundColor: ground }]}
    >
      <View style={styles.column}>
        {title && (
          <Text size="title" centred style={isDesktop && styles.large}>
            {title}
          </Text>
        )}
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { paddingVertical: 40, paddingHorizontal: 16 },
  wide: { paddingVertical: 64 },
  column: { width: '100%', maxWidth: 1030, marginHorizontal: 'auto', gap: 24 },
  large: { fontSize: 28 },
});
