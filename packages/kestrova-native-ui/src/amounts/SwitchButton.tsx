import { Pressable, StyleSheet } from 'react-native';
import { SvgIcon } from '../icons/SvgIcon';
import { useTheme } from '../theme/theme';

/** Moves the cursor to the other field. Who uses a keyboard or a screen reader goes there directly. */
export const SwitchButton = ({ onPress }: { onPress: () => void }) => (
  <Pressable aria-hidden tabIndex={-1} style={styles.button} onPress={onPress}>
    <SvgIcon name="exchange" size={16} color={useTheme().palette.textColor} />
  </Pressable>
);

const styles = StyleSheet.create({
  button: {
    width: 36,
    marginVertical: -10,
    paddingVertical: 10,
    alignItems: 'center',
    transform: [{ rotate: '90deg' }],
  },
});
