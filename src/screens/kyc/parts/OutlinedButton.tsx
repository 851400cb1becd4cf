import { QoxButton, useTheme } from 'kestrova-native-ui';
import { StyleSheet } from 'react-native';

/** The lesser of two buttons side by side. */
export function OutlinedButton({ title, onPress }: { title: string; onPress: () => void }) {
  const { primaryColor } = useTheme().palette;
  return (
    <QoxButton
      title={title}
      onPress={onPress}
      style={styles.half}
      buttonStyle={[styles.outlined, { borderColor: primaryColor }]}
      textStyle={{ color: primaryColor }}
    />
  );
}

const styles = StyleSheet.create({
  half: { flex: 1 },
  outlined: { borderWidth: 1, backgroundColor: 'white' },
});
