import { useTheme } from 'kestrova-native-ui';
import { StyleSheet, View, type ViewProps } from 'react-native';

/** A piece of a page that stands out from its ground. */
export function Panel({ style, ...props }: ViewProps) {
  const { palette } = useTheme();
  return (
    <View style={[styles.panel, { backgroundColor: palette.secondaryBgColor }, style]} {...props} />
  );
}

const styles = StyleSheet.create({
  panel: { padding: 16, borderRadius: 8, boxShadow: '0 1px 4px rgba(0, 0, 0, 0.1)' },
});
